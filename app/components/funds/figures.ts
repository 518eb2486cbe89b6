import { useOnComeBack } from 'app/bridge'
import { nn_num } from 'app/utils'
import { palette, useTheme } from 'design-kit'
import { useState } from 'react'

/** Red for a loss, green for a gain. Zero takes the text colour of the light theme unless told otherwise. */
export function colorForNum(value: unknown, zeroGrey = false, zeroWhite = false) {
  const number = nn_num(value)
  if (number < 0) return palette.red
  if (number > 0) return palette.green
  if (zeroGrey) return palette.silver
  return zeroWhite ? '#fff' : palette.navy
}

/** `colorForNum` with a zero that can be read in the present theme. */
export function useColorForNum() {
  const isDark = useTheme().theme === 'dark'
  return (value: unknown) => colorForNum(value, false, isDark)
}

/** Whether the member wants amounts shown, for this run of the layer. */
export class MFFundHander {
  private static readonly instance = new MFFundHander()
  static shared = () => MFFundHander.instance
  isOpenEye = true
}

const HIDDEN_AMOUNT = '****'

const readEye = () => MFFundHander.shared().isOpenEye
const writeEye = (isOpenEye: boolean) => Object.assign(MFFundHander.shared(), { isOpenEye })

/** The shared setting, read again whenever the member returns to the screen, and what it hides. */
export function useEyeSwitch() {
  const colorOf = useColorForNum()
  const [isOpenEye, setIsOpenEye] = useState(readEye)
  useOnComeBack(() => setIsOpenEye(readEye()))
  return {
    isOpenEye,
    toggle() {
      writeEye(!isOpenEye)
      setIsOpenEye(!isOpenEye)
    },
    mask: (text: string) => (isOpenEye ? text : HIDDEN_AMOUNT),
    /** A hidden figure has the colour of zero. */
    colorOf: (value: unknown) => colorOf(isOpenEye ? value : 0),
  }
}
