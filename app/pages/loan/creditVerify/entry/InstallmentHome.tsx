import type { Navigation } from 'app/bridge'
import { Card, LoadFailed, Page } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, boldFont, isFastClick, numberFont, pxToDp, wholeNaira } from 'app/utils'
import dayjs from 'dayjs'
import { Box, Button, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import CalendarCheck from 'lucide-react-native/icons/calendar-check'
import Pointer from 'lucide-react-native/icons/pointer'
import { useRef } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { queryCashLoanData, queryInstallmentLoanData } from '../../api/homeService'
import { ProvideBy } from '../../components/ProvideBy'
import { CreditInfo, LoanActionSheet, type MessageHost, startCreditFrom } from '../../credit'
import { CreditManagerProvider } from '../../credit/route'
import { CreditType } from '../../shared/constants'
import { Hint } from '../components/fields'
import { Emblem } from '../components/pieces'
import { type LandingData, offerOf } from './model'

const LOOKS = {
  light: { header: '#FFE2B8', button: '#000000', disabled: palette.silver },
  dark: { header: '#4A3618', button: '#121212', disabled: '#504E56' },
}
const AMBER = palette.orange
const QUIETLY = { hideErrorToast: true, alwaysSettles: true }

async function queryAllLoanData() {
  const [cash, installment] = await Promise.all([
    queryCashLoanData<LandingData>({}, QUIETLY),
    queryInstallmentLoanData<LandingData>({}, QUIETLY),
  ])
  const offer = offerOf(cash.data, installment.data)
  return { ...offer, reapplyDate: dayjs().add(offer.daysToWait, 'day').format('MMMM DD, YYYY') }
}

const Ticked = ({ text }: { text: string }) => (
  <Flex gap="spacingX3" marginTop="spacingX4">
    <IconFont name="checkCircleFilled" size={px(16)} color={AMBER} />
    <Text variant="fontT3" color="colorTextMain">
      {text}
    </Text>
  </Flex>
)

/** Advertises the installment loan to members who have none yet, and starts their application. */
function InstallmentHome({ navigation }: { navigation: Navigation }) {
  const { colors, theme } = useTheme()
  const actionSheetRef = useRef<MessageHost>(null)
  const { data: offer, isLoading, hasFailed, reload } = useLoad(queryAllLoanData, { keepsFresh: true })
  const looks = LOOKS[theme === 'dark' ? 'dark' : 'light']
  const mustWait = !!offer && offer.daysToWait > 0
  const buttonColor = mustWait ? looks.disabled : looks.button

  function onApply() {
    if (!offer || isFastClick()) return
    startCreditFrom(navigation, new CreditInfo(CreditType.OpenAccount, offer.product, 2, 'HOME', actionSheetRef))
  }
  const learnMore = () => navigation.navigate('AboutInstallmentLoan', { termSpanUnit: offer?.termSpanUnit })

  return (
    <>
      <Page
        useScroll
        loading={isLoading}
        linearGradient={{ colors: [looks.header, colors.colorBackgroundGray, colors.colorBackgroundGray] }}
        navigatorBar={{ isLinearGradient: true }}
        foot={<ProvideBy />}
        footStyle={{ backgroundColor: colors.colorBackgroundGray }}
      >
        <View style={styles.hint}>
          <Emblem Icon={CalendarCheck} size={92} color={AMBER} />
        </View>
        <Text variant="fontT3_M" color="colorTextMain" marginTop="spacingX4">
          One time borrow, installment repayment
        </Text>
        <View style={styles.highlight} />
        <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
          {'Installment\nLoans'}
        </Text>
        {hasFailed && <LoadFailed onRetry={reload} />}
        {offer && (
          <>
            <Ticked text={`Repay in ${offer.term} terms within ${offer.maxLoanDays} days`} />
            <Ticked text={`${offer.dailyInterest} Daily Interest`} />
            <Card marginTop="spacingX12">
              <Flex justifyContent="space-between" alignItems="flex-start">
                <Box flexShrink={1}>
                  <Hint>Loanable Amount (up to)</Hint>
                  <Text numberOfLines={1} adjustsFontSizeToFit color="colorTextMain" style={styles.figure}>
                    {wholeNaira(offer.creditLimit)}
                  </Text>
                </Box>
                <Box alignItems="flex-end" flexShrink={1}>
                  <Hint>Loan Period(up to)</Hint>
                  <Text color="colorTextMain" style={styles.figure}>
                    {offer.maxLoanDays}{' '}
                    <Text variant="fontT3_M" color="colorTextMain">
                      Days
                    </Text>
                  </Text>
                  <Hint textAlign="right">{offer.termDetail}</Hint>
                </Box>
              </Flex>
              {mustWait && (
                <Text variant="fontT2" color="colorTextNormal" textAlign="center" marginTop="spacingX8">
                  Please reapply for installment limit after {offer.reapplyDate}
                </Text>
              )}
              <Box marginTop="spacingX8">
                <Button
                  block
                  title="Apply"
                  disabled={mustWait}
                  style={{ backgroundColor: buttonColor, borderColor: buttonColor }}
                  textStyle={{ color: colors.iconWhite }}
                  onPress={onApply}
                />
                {!mustWait && (
                  <View style={styles.hand}>
                    <Pointer size={px(36)} strokeWidth={1.8} color={AMBER} />
                  </View>
                )}
              </Box>
            </Card>
            <TouchableOpacity accessibilityRole="link" style={styles.more} onPress={learnMore}>
              <Text variant="fontT3" color="colorTextNormal">
                Learn more about installment
              </Text>
              <IconFont name="right" size={px(14)} color={colors.colorTextNormal} />
            </TouchableOpacity>
          </>
        )}
      </Page>
      <LoanActionSheet ref={actionSheetRef} />
    </>
  )
}

export default function InstallmentHomeWrapper(props: { navigation: Navigation }) {
  return (
    <CreditManagerProvider>
      <InstallmentHome {...props} />
    </CreditManagerProvider>
  )
}

const styles = AdaptStyleSheet.create({
  hint: { position: 'absolute', top: 52, right: 16 },
  highlight: { width: 48, height: 4, marginTop: 4, borderRadius: pxToDp(2), backgroundColor: AMBER },
  title: { ...boldFont(38), lineHeight: 44, marginTop: 16, marginBottom: 8 },
  figure: { ...numberFont(26), lineHeight: 36, marginTop: 4 },
  hand: { position: 'absolute', right: 24, bottom: -12, pointerEvents: 'none', transform: [{ rotate: '-25deg' }] },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
})
