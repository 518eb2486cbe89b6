import { CheckBox, EmptyPage, LoadFailed, Page } from 'app/components'
import { isFastClick } from 'app/utils'
import { Box, Loading, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { LoanButton } from '../../../components/LoanButton'
import { navigateProtocolTerm } from '../../../components/ProtocolView'
import { type EarlyPayOption, getLoanAgreementNameByEarlyPayOption } from '../../agreements'
import type { BorrowPlans } from '../useBorrowPlans'

interface PageProps {
  title: string
  onBack: () => void
  foot: ReactNode
  children: ReactNode
}

/** The frame of both borrow screens. */
export function BorrowPage({ title, onBack, foot, children }: PageProps) {
  const { colors } = useTheme()
  return (
    <Page
      useScroll
      avoidsKeyboard
      title={title}
      onBack={onBack}
      contentStyle={{ backgroundColor: colors.colorBackgroundGray }}
      scrollViewStyle={styles.scroll}
      scrollProps={{ keyboardDismissMode: 'on-drag', contentContainerStyle: styles.content }}
      foot={foot}
    >
      {children}
    </Page>
  )
}

/** A white block of a borrow screen: a card, or for the business loan as wide as the screen. */
export const Block = ({ isFlat, children }: { isFlat?: boolean; children: ReactNode }) => (
  <Box
    backgroundColor="white"
    marginTop="spacingX6"
    padding="spacingX8"
    marginHorizontal={isFlat ? 'spacingNull' : 'spacingX8'}
    borderRadius={isFlat ? 'borderRadiusNull' : 'borderRadiusX6'}
  >
    {children}
  </Box>
)

/** Contains the plans. While they belong to an earlier amount they are pale, and cannot be pressed. */
export function PlanArea({ plans, children }: { plans: BorrowPlans; children: ReactNode }) {
  const { colors } = useTheme()
  if (plans.hasFailed) return <LoadFailed onRetry={plans.reload} style={styles.notice} />
  if (plans.hasNoPlans) {
    return <EmptyPage title="No plan for this amount" remark="Please try another one." containerStype={styles.empty} />
  }
  if (plans.groups.length) return <View style={plans.isStale && styles.stale}>{children}</View>
  if (!plans.isLoading || !plans.isValid || plans.isFirstLoad) return null
  return (
    <Box alignItems="center" style={styles.notice}>
      <Loading color={colors.colorTextAssist} />
    </Box>
  )
}

const Link = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Text accessibilityRole="link" color="colorTextMain" style={styles.link} onPress={() => isFastClick() || onPress()}>
    {children}
  </Text>
)

interface FootProps {
  isBusiness?: boolean
  showsAgreement: boolean
  /** A plan is priced for the amount in the field. */
  isReady: boolean
  isBusy: boolean
  earlyPayOption?: EarlyPayOption
  isTicked: boolean
  onTick: (isTicked: boolean) => void
  onAgreement: () => void
  /** Only passed while the loan needs the addendum. */
  onAddendum?: () => void
  onBorrow: () => void
}

/** The consent, and the "Borrow" button, which is disabled without it. */
export function BorrowFoot(props: FootProps) {
  const { isBusiness, showsAgreement, isReady, isBusy, earlyPayOption, isTicked, onAgreement, onAddendum } = props
  const { colors } = useTheme()
  const tick = () => props.onTick(!isTicked)
  return (
    <>
      {showsAgreement && (
        // The whole line takes a tap, but for screen readers only the box does: they have to reach the links.
        <Pressable accessible={false} tabIndex={-1} onPress={tick} style={styles.line}>
          <CheckBox checked={isTicked} color={isTicked ? undefined : colors.colorTextDisabled} onChange={tick}>
            <Text variant="fontT2" color="colorTextNormal">
              {isBusiness ? 'I have read, understood, and agreed to ' : 'I have read and agreed to '}
              {onAddendum && (
                <>
                  <Link onPress={onAddendum}>Addendum to Loan Agreement</Link> and{' '}
                </>
              )}
              <Link onPress={onAgreement}>{getLoanAgreementNameByEarlyPayOption(earlyPayOption)}</Link>
              {!isBusiness && (
                <>
                  {' & '}
                  <Link onPress={() => navigateProtocolTerm('VeltoPrivacy')}>Privacy Policy</Link>
                </>
              )}
            </Text>
          </CheckBox>
        </Pressable>
      )}
      <LoanButton
        title="Borrow"
        useThemePrimary={isBusiness}
        disabled={!isReady || !isTicked}
        loading={isBusy}
        onPress={props.onBorrow}
      />
    </>
  )
}

const styles = StyleSheet.create({
  scroll: { paddingHorizontal: 0 },
  content: { paddingBottom: px(12) },
  notice: { marginTop: px(24) },
  empty: { paddingTop: px(32) },
  stale: { opacity: 0.4, pointerEvents: 'none' },
  line: { marginBottom: px(10) },
  link: { textDecorationLine: 'underline' },
})
