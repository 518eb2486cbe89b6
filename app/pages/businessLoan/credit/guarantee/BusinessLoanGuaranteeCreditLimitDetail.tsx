/*
 * Shows a credit limit with its validity, or the overdue view when the loaded page has that scene.
 * The credit usage hook supplies the page, the loading state and the reload, and the inner
 * component chooses between spinner, retry and content. For a healthy page the expiry information
 * becomes a display model, whose tone and label decide what is drawn around the limit card.
 */
import RNBridge from 'app/bridge'
import { LoadFailed } from 'app/components'
import { Box } from 'design-kit'
import { BusinessInfoProvider } from '../../businessInfo/store'
import { CreditPage, CreditScroll, PageSpinner } from '../../creditUse/components/CreditPage'
import { CreditUseOverdueBody } from '../../creditUse/components/CreditUseOverdueBody'
import { LimitActions, LimitCard } from '../../creditUse/components/limit'
import type { HealthyPage } from '../../creditUse/model'
import { type CreditScreenProps, useCreditUsage } from '../../creditUse/useCreditUsage'
import { DesignToastHost } from '../../landing/start/pageToast'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { GlobalModalContainer } from '../../shared/dialogs'
import { buildCreditValidityDisplayModel, CreditValidityNoticeCard, CreditValidityUntilPill } from './validity'

function Limit({ data, navigation }: { data: HealthyPage } & Pick<CreditScreenProps, 'navigation'>) {
  // Without expiry information the empty object gives the normal tone and no label, so neither the
  // notice nor the pill appears.
  const { untilLabel, tone, noticeTitle, noticeContent } = buildCreditValidityDisplayModel(
    data.creditLimitExpiryInfo ?? {},
  )
  // The tone test also narrows the type, since the notice card does not accept the normal tone.
  return (
    <Box paddingHorizontal="spacingX8">
      {tone !== 'normal' && <CreditValidityNoticeCard title={noticeTitle} content={noticeContent} tone={tone} />}
      <LimitCard data={data}>
        {!!untilLabel && (
          <Box alignItems="center" marginBottom="spacingX8">
            <CreditValidityUntilPill label={untilLabel} tone={tone} />
          </Box>
        )}
      </LimitCard>
      <LimitActions data={data} navigation={navigation} showsNotice={false} />
    </Box>
  )
}

function BusinessLoanGuaranteeCreditLimitDetailInner(props: CreditScreenProps) {
  const { navigation } = props
  const { page, isLoading, reload, interceptBackIfModalActive } = useCreditUsage(props)
  // The back button first lets an open modal handle the press, and leaves the page only if none
  // did. The failure view needs both no loading and no page. The content depends on the page
  // alone, so a page that the hook still has during a reload stays visible beside the spinner.
  return (
    <CreditPage
      title="Guarantee Credit Limit"
      glow={page?.scene === 'ACTIVE_OVERDUE' ? 'overdue' : 'healthy'}
      showCustomerService
      onBack={() => interceptBackIfModalActive() || RNBridge.pop(navigation)}
    >
      {isLoading && <PageSpinner />}
      {!isLoading && !page && <LoadFailed onRetry={reload} />}
      {page && (
        <CreditScroll>
          {page.scene === 'ACTIVE_OVERDUE' ? (
            <CreditUseOverdueBody data={page} navigation={navigation} />
          ) : (
            <Limit data={page} navigation={navigation} />
          )}
        </CreditScroll>
      )}
    </CreditPage>
  )
}

/** The limit that a guarantor has brought, and how long it is valid. */
export default function BusinessLoanGuaranteeCreditLimitDetail(props: CreditScreenProps) {
  // The inner component is separate so that its hooks run below these providers. The business
  // information provider gets no route parameters, so its load sends no source and shows no toast
  // when it fails.
  return (
    <CommonConfigProvider>
      <BusinessInfoProvider>
        <GlobalModalContainer>
          <BusinessLoanGuaranteeCreditLimitDetailInner {...props} />
          <DesignToastHost />
        </GlobalModalContainer>
      </BusinessInfoProvider>
    </CommonConfigProvider>
  )
}
