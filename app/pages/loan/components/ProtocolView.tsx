/*
 * Renders the consent line of a loan application: a checkbox, and a sentence whose links open
 * agreements. A press on a link passes its key to `navigateProtocolTerm`, which looks it up in
 * `TERMS` and opens the common agreement page with the entry it finds. The tick is local state,
 * and the parent hears of it only through `updateCheckStatus`, when the box is pressed. The links
 * work whether or not the box is ticked.
 */
import RNBridge, { getSignedInUser } from 'app/bridge'
import { pageToScreen } from 'app/bridge/links'
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { isFastClick } from 'app/utils'
import { IconCheckboxFilled, IconCheckboxOutline, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface AgreementPageParams {
  showTitle: boolean
  title: string
  agreementTypes: string[]
  loanProduct: string
}

export const openAgreementCommonPage = (params: AgreementPageParams) => pageToScreen('AgreementCommonPage', params)

/** Each agreement is known by two keys. */
const TERMS = [
  {
    keys: ['MintappAgreementKey', 'cashprivacy'],
    title: 'CREDIT LIMIT APPLICATION AGREEMENT',
    type: AgreementType.CREDIT_CONTRACT,
    loanProduct: LOAN_PRODUCT.CASH_LOAN,
  },
  {
    keys: ['CashTerms', 'cashterms'],
    title: 'TERMS AND CONDITIONS',
    type: AgreementType.TERMS_AND_CONDITIONS,
    loanProduct: LOAN_PRODUCT.CASH_LOAN,
  },
  {
    keys: ['VeltoPrivacy', 'yacprivacy'],
    title: 'Privacy Policy',
    type: AgreementType.PRIVACY_AGREEMENT,
    loanProduct: LOAN_PRODUCT.YA_CARD,
  },
]

/**
 * Asks for the user on each call instead of keeping an answer. An empty or absent `memberId`
 * counts as signed out.
 */
export const isUserLoggedIn = () => !!getSignedInUser().memberId

/** Opens an agreement. It is made out to the member, so a visitor has to sign in first. */
export function navigateProtocolTerm(termKey: string) {
  // This comes before the lookup, so a visitor goes to the sign-in page even with an unknown key.
  // The key is not handed on to that page.
  if (!isUserLoggedIn()) return RNBridge.navigateToLoginOrRegisterPage()
  // The match is exact, including case: 'cashterms' finds the second entry, 'CASHTERMS' finds
  // none, and then nothing opens.
  const term = TERMS.find(({ keys }) => keys.includes(termKey))
  if (!term) return
  const { title, type, loanProduct } = term
  openAgreementCommonPage({ showTitle: true, title, agreementTypes: [type], loanProduct })
}

const Link = ({ termKey, children }: { termKey: string; children: string }) => (
  <Text
    accessibilityRole="link"
    color="colorTextMain"
    style={[styles.text, styles.link]}
    onPress={() => {
      // A second tap in quick succession is dropped, so that one agreement is not opened twice.
      if (!isFastClick()) navigateProtocolTerm(termKey)
    }}
  >
    {children}
  </Text>
)

interface ProtocolViewProps {
  updateCheckStatus?: (checked: boolean) => void
  defaultChecked?: boolean
  /** For a place with room for exactly three lines. */
  isTight?: boolean
  style?: StyleProp<ViewStyle>
}

/** The consent that an application needs, with links to its documents. */
export function ProtocolView({ updateCheckStatus, defaultChecked = true, isTight, style }: ProtocolViewProps) {
  const { colors } = useTheme()
  // `defaultChecked` counts at the first render only; a later change of the prop does not move the
  // tick. The starting value is not reported either, so a parent that keeps its own copy must
  // start from the same one.
  const [checked, setChecked] = useState(defaultChecked)
  const Tick = checked ? IconCheckboxFilled : IconCheckboxOutline
  const flip = () => {
    // Both calls work from the `checked` of this render, so state and parent get the same new
    // value: from true, both get false.
    setChecked(!checked)
    updateCheckStatus?.(!checked)
  }
  return (
    <View style={[styles.line, style]}>
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={checked}
        aria-label="I agree"
        hitSlop={8}
        onPress={flip}
        style={styles.box}
      >
        <Tick size={20} color={colors.colorVeltoCashPrimary} />
      </Pressable>
      <Text
        color="colorTextNormal"
        allowFontScaling={!isTight}
        style={[styles.text, styles.sentence, isTight && styles.tight]}
      >
        I have read, understood and agreed to{' '}
        <Link termKey="MintappAgreementKey">Credit Limit Application Agreement</Link>,{' '}
        <Link termKey="cashterms">Loan Terms</Link>, <Link termKey="yacprivacy">Privacy Policy</Link>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12 },
  sentence: { flex: 1, lineHeight: 16 },
  tight: { lineHeight: 14 },
  link: { textDecorationLine: 'underline' },
})
