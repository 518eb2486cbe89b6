import { Agreement, CheckBox } from 'app/components'
import { usePause } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { termsPage } from '../constants'

/** The page needs this time to scroll to the terms, in ms. */
const SCROLLS = 400

/** The consent to a product's terms, for the `terms` of an `InsurancePage`. */
export function useTerms(insuranceCode?: string) {
  const pause = usePause()
  const [isTicked, setIsTicked] = useState(false)
  const [isWarned, setIsWarned] = useState(false)
  const [misses, setMisses] = useState(0)
  return {
    link: termsPage(insuranceCode),
    isTicked,
    setIsTicked,
    isWarned: isWarned && !isTicked,
    misses,
    /** If the box is not ticked, scrolls to the terms and highlights them. */
    passes() {
      if (isTicked) return true
      setMisses(misses + 1)
      void pause(SCROLLS).then(() => setIsWarned(true))
      return false
    },
  }
}

export type Terms = ReturnType<typeof useTerms>

// UNCONFIRMED(legal): the wording of the consent.
export function InsuranceTermsLine({ terms }: { terms: Terms }) {
  const { colors } = useTheme()
  return (
    <Box marginTop="spacingX8" marginBottom="spacingX2">
      <CheckBox checked={terms.isTicked} onChange={terms.setIsTicked}>
        <Text fontSize={px(10)} lineHeight={px(16)} color={terms.isWarned ? 'colorError' : 'colorTextNormal'}>
          {terms.isWarned ? 'To go on, please read and accept the ' : 'I have read and agree to the '}
          <Agreement linkDescribe="Terms and Conditions" link={terms.link} style={{ color: colors.colorPrimary }} />
        </Text>
      </CheckBox>
    </Box>
  )
}
