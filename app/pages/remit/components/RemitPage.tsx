import { Page } from 'app/components'
import { isFastClick } from 'app/utils'
import { Button, type ButtonProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface RemitPageProps {
  title: string
  onBack: () => void
  navRight?: ReactNode
  /**
   * The button for the next step, above the keyboard. The next page has its own in the same place; a second tap does
   * not press that one.
   */
  button?: Pick<ButtonProps, 'title' | 'disabled' | 'loading'> & { onPress: () => void }
  /** False for a page with one list, which scrolls itself and has no cards. */
  useScroll?: boolean
  children: ReactNode
}

/** The frame of every page of a transfer: white cards on a grey background, with the button at the foot. */
export function RemitPage({ title, onBack, navRight, button, useScroll = true, children }: RemitPageProps) {
  const { colors } = useTheme()
  return (
    <Page
      avoidsKeyboard
      useScroll={useScroll}
      scrollProps={{ contentContainerStyle: { paddingVertical: px(16) } }}
      statusBar={{ backgroundColor: colors.colorBackgroundWhite }}
      title={title}
      onBack={onBack}
      navRight={navRight}
      foot={button && <Button block {...button} onPress={() => isFastClick() || button.onPress()} />}
      style={useScroll && { backgroundColor: colors.colorBackgroundGray }}
    >
      {children}
    </Page>
  )
}
