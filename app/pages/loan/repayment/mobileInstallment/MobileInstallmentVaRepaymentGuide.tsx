/*
 * Shows the bank account to which a repayment can be transferred, lets its number be copied, and
 * explains the transfer in notes and numbered steps. The account comes from the back-end query,
 * and the route's parameters step in when that query fails or returns no number. The load that
 * makes this choice feeds the card and is also handed to the page frame. Both text lists are split
 * into plain and highlighted parts once, when the module is evaluated, and rendered in the order
 * given.
 */
import type { Navigation } from 'app/bridge'
import { copyToClipboard } from 'app/bridge/clipboard'
import { Card, Figure } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable, View } from 'react-native'
import { Heading, Line, Note } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { displayVirtualAccountLabel, formatVirtualAccountNo, normalizeVirtualAccountNo } from './model'
import { queryVirtualAccount, type VirtualAccount } from './service'

/** Text between stars is highlighted. */
const rich = (item: string) => item.split('*').map((text, index) => ({ text, highlight: index % 2 === 1 }))

/**
 * Stars toggle the highlight, so the parts with an odd index are the coloured ones. The last note
 * splits into "If your payment is not reflected ", "within 30 minutes" and the rest, and the
 * middle part has index 1. A text that began with a star would get an empty first part, which
 * keeps the odd-even rule intact.
 */
export const IMPORTANT_NOTES = [
  'Always *double-check* the *bank name and account *number before transferring.',
  'Transfers to the wrong bank or account may not be processed automatically.',
  'If your payment is not reflected *within 30 minutes*, please contact our support team.',
].map(rich)

export const REPAYMENT_STEPS = [
  'Open your *bank app* (e.g., GTBank, Access Bank, Zenith Bank, or any other bank).',
  'Select *Transfer* or *Send Money* from the menu.',
  'Copy and paste the *Virtual Account number* shown in your repayment details.',
  'Select the *bank name* provided in your repayment details (e.g., Wema Bank, Providus Bank).',
  'Confirm the *account name* displayed on the screen. Make sure it matches the expected beneficiary name.',
  'Enter the *repayment amount* and complete the transfer using your *PIN* or *OTP*.',
  'You will receive a *confirmation notification* once your payment is successfully processed. This may take a few minutes.',
].map(rich)

/** The account to which a repayment can be transferred from any bank, and how. */
export default function MobileInstallmentVaRepaymentGuide({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: VirtualAccount }
}) {
  // Parameters without a number count as absent, so they cannot hide the error of a failed query.
  // The load gets this value as `given` only if there is a page to go back to, but as the fallback
  // inside the load it serves in either case.
  const named = route.params?.virtualAccountNo ? route.params : undefined
  const load = useLoad(
    async () => {
      // The back-end's account comes first: whoever opens the page could name any account to pay to.
      const own = await queryVirtualAccount().catch(error => named ?? Promise.reject(error))
      // A reply without a number gives way to the named account. With neither, the reply itself is
      // returned, so its account name and bank can still be shown. A failed query without a named
      // account rejects instead.
      return own.virtualAccountNo ? own : (named ?? own)
    },
    { given: navigation.canGoBack() ? named : undefined },
  )
  const { virtualAccountNo, accountName, bankName } = load.data ?? {}
  const { colors } = useTheme()
  // Display and clipboard share this value: the card shows it grouped, while Copy passes it on
  // without that grouping. An empty value disables and dims the button.
  const number = normalizeVirtualAccountNo(virtualAccountNo)
  return (
    <RepayPage title="Virtual Account Repayment" load={load}>
      <Card gap="spacingX6" overflow="hidden">
        <View style={styles.watermark}>
          <IconFont name="Logo" size={px(180)} color={colors.colorPrimary} />
        </View>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          Virtual Account Number
        </Text>
        <Flex justifyContent="center" flexWrap="wrap" gap="spacingX4">
          <Figure size={32} color="colorPrimary">
            {formatVirtualAccountNo(number)}
          </Figure>
          <Pressable
            accessibilityRole="button"
            hitSlop={12}
            disabled={!number}
            style={[styles.copy, { borderColor: colors.colorPrimary, opacity: number ? 1 : 0.4 }]}
            onPress={() => copyToClipboard(number)}
          >
            <Text variant="fontT1" color="colorPrimary">
              Copy
            </Text>
          </Pressable>
        </Flex>
        <Line title="Account Name" value={displayVirtualAccountLabel(accountName)} />
        <Line title="Bank Name" value={displayVirtualAccountLabel(bankName)} />
      </Card>
      <Section title="Important Notes" items={IMPORTANT_NOTES} />
      <Section isNumbered title="Repayment Steps" items={REPAYMENT_STEPS} />
    </RepayPage>
  )
}

/**
 * Can be used above its declaration because the page reads it at render time, after the module has
 * been evaluated. An item is keyed by its joined text and a highlighted part by its own, so
 * neither may occur twice among its siblings.
 */
const Section = ({
  title,
  items,
  isNumbered,
}: {
  title: string
  items: ReturnType<typeof rich>[]
  isNumbered?: boolean
}) => (
  <Card gap="spacingX6">
    <Box
      alignSelf="flex-start"
      paddingHorizontal="spacingX5"
      paddingVertical="spacingX2"
      borderRadius="borderRadiusX6"
      backgroundColor="colorPrimarySecondary"
    >
      <Heading size={12} color="colorPrimary">
        {title}
      </Heading>
    </Box>
    {items.map((parts, index) => (
      <Flex key={parts.map(part => part.text).join('')} alignItems="flex-start" gap="spacingX4">
        <Box backgroundColor={isNumbered ? 'colorPrimarySecondary' : undefined} style={styles.mark}>
          <Text variant="fontT1_M" color="colorPrimary">
            {isNumbered ? index + 1 : '●'}
          </Text>
        </Box>
        <Note flex={1} lineHeight={px(16)}>
          {parts.map(({ text, highlight }) =>
            highlight ? (
              <Heading key={text} size={12} color="colorPrimary">
                {text}
              </Heading>
            ) : (
              text
            ),
          )}
        </Note>
      </Flex>
    ))}
  </Card>
)

const styles = AdaptStyleSheet.create({
  watermark: { position: 'absolute', top: -16, right: -48, opacity: 0.06 },
  copy: { height: 20, paddingHorizontal: 8, justifyContent: 'center', borderWidth: 1, borderRadius: px(10) },
  mark: { width: 16, height: 16, borderRadius: px(8), alignItems: 'center', justifyContent: 'center' },
})
