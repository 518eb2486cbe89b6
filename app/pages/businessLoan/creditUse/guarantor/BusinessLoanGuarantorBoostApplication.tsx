/*
 * Shows the guarantor last stored for the merchant in three cards of read-only rows: identity,
 * home address and further details. The reply is mapped to a page model as it is loaded, so the
 * rows take their props straight from that model. Loading, failure, no guarantor and the filled
 * page each have their own branch under one frame, so the way back is there in all of them.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { px } from 'design-kit'
import { queryLatestGuarantorInfo } from '../../api'
import {
  GuarantorBoostCard,
  GuarantorBoostPageInset,
  GuarantorBoostSectionTitle,
  GuarantorBoostSteadyIncomeRow,
  GuarantorBoostReadonlyFieldRow as Row,
} from '../../form/guarantor'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { CreditPage, CreditScroll, NoData, PageSpinner } from '../components/CreditPage'
import { mapLatestGuarantorInfoToApplicationPageDTO } from './model'

/**
 * Space between a card and the title of the next section; the last card goes without it.
 */
const BEFORE_SECTION = { marginBottom: px(16) }

/** The merchant's latest guarantor, read-only. */
export default function BusinessLoanGuarantorBoostApplication({ navigation }: { navigation: Navigation }) {
  // Mapping inside the loader means that an error thrown there rejects the load just as a failed
  // request does.
  const latest = useLoad(
    async () => mapLatestGuarantorInfoToApplicationPageDTO((await queryLatestGuarantorInfo()).data),
    { keepsFresh: true },
  )
  // Null and undefined differ here: null is a finished load without a guarantor and shows the
  // empty notice, while undefined shows neither that nor the cards. The title is a single space
  // until the model supplies one.
  const page = latest.data
  return (
    <CommonConfigProvider>
      <CreditPage title={page?.navTitle ?? ' '} onBack={() => RNBridge.pop(navigation)}>
        {latest.isLoading && <PageSpinner />}
        {latest.hasFailed && <LoadFailed onRetry={latest.reload} />}
        {page === null && <NoData />}
        {page && (
          <CreditScroll>
            <GuarantorBoostPageInset>
              <GuarantorBoostSectionTitle title={page.sectionGuarantorDetailsTitle} variant="toCardNormal" />
              <GuarantorBoostCard style={BEFORE_SECTION}>
                <Row {...page.bvn} />
                <Row {...page.fullName} />
                <Row {...page.phone} />
              </GuarantorBoostCard>
              <GuarantorBoostSectionTitle title={page.sectionHomeAddressTitle} variant="toCardTight" />
              <GuarantorBoostCard style={BEFORE_SECTION}>
                <Row {...page.state} />
                <Row {...page.lga} />
                <Row {...page.area} />
                <Row {...page.addressDetails} />
              </GuarantorBoostCard>
              <GuarantorBoostSectionTitle title={page.sectionFurtherInfoTitle} variant="toCardTight" />
              <GuarantorBoostCard>
                <Row {...page.boostLimit} />
                <Row {...page.occupation} />
                <Row {...page.relationship} />
                <GuarantorBoostSteadyIncomeRow {...page.steadyIncome} mode="readonly" />
              </GuarantorBoostCard>
            </GuarantorBoostPageInset>
          </CreditScroll>
        )}
      </CreditPage>
    </CommonConfigProvider>
  )
}
