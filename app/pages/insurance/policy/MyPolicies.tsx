/*
 * Loads one policy by its order number and lays it out as a card of facts, a list of action
 * buttons and its covers. The loaded data is merged over the order number into `policy`, from
 * which the rows, the status badge, the reminder and both handlers read. PolicyActions gets
 * `load.doubt` as its change callback, so a change made on a later screen can reach this page's
 * load. The foot button appears once there is data, because its meaning depends on whether the
 * policy has expired.
 */
import type { Navigation } from 'app/bridge'
import { FormCard, ResultRows, resultRow } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { amountFmt, formatPhone } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { CLICK, logClick, logView } from '../analytics'
import { CoverListView } from '../components/Covers'
import { InsurancePage } from '../components/InsurancePage'
import { CardTitle, MainButton, Notice } from '../components/parts'
import { BENEFICIARY_PRODUCT, PolicyStatus } from '../constants'
import { tellInsuranceFailure } from '../form'
import { coverPeriod, statusText } from '../model'
import { openProduct, openRenewal, replaceScreens } from '../navigation'
import { fullName } from '../rules'
import { policyDetail } from '../service'
import type { Policy } from '../types'
import { PolicyActions } from './PolicyActions'

interface Props {
  navigation: Navigation
  route: { params?: { orderId?: string; insuranceName?: string; policyNo?: string; isLocalJump?: boolean } }
}

/**
 * The default covers a policy without a list, as `policy` is before the load has delivered; the
 * block then renders nothing.
 */
function Persons({ policy: { beneficiaryList = [], insuranceCode } }: { policy: Policy }) {
  if (beneficiaryList.length === 0) return null
  // For this one product a phone number stands beside the name, and the percentage is left out;
  // other products show the relation and the percentage.
  const showsPhones = insuranceCode === BENEFICIARY_PRODUCT
  return (
    <Flex alignItems="flex-start" gap="spacingX6" paddingVertical="spacingX5">
      <Text variant="fontT3" color="colorTextNormal">
        Beneficiary
      </Text>
      <Box flex={1} gap="spacingX4" paddingTop="spacingX1">
        {beneficiaryList.map(person => {
          // A missing phone or relation leaves `note` empty, and the brackets go with it. For "Ada
          // Obi" with the relation "Sister" and a percent of "50", the line reads "Ada
          // Obi(Sister)" and "50%". A percent of "0", or one that is not a number, is not shown.
          const note = showsPhones ? person.mobileNo && formatPhone(person.mobileNo) : person.relation
          return (
            <Flex key={fullName(person) + note} gap="spacingX4">
              <Text flex={1} variant="fontT2" color="colorTextMain" textAlign="right">
                {fullName(person) + (note ? `(${note})` : '')}
              </Text>
              {!showsPhones && !!Number(person.percent) && (
                <Text variant="fontT2" color="colorTextNormal">{`${person.percent}%`}</Text>
              )}
            </Flex>
          )
        })}
      </Box>
    </Flex>
  )
}

/** One policy, and what can be done with it. */
export default function MyPolicies({ navigation, route }: Props) {
  // `itemName` comes from the route and is used for events, since it is there before the load; the
  // title on the card uses the loaded name.
  const { orderId, insuranceName: itemName = '' } = route.params ?? {}
  const load = useLoad<Policy>(() => policyDetail(orderId).then(dataOf), {
    keepsFresh: true,
    // The view of the reminder is logged only if the policy has one and `load.data` is still empty
    // when this runs.
    onData: ({ expireRemind }) =>
      expireRemind && !load.data && logView('evet_Type', { elementName: 'PolicyDetail_Renew' }, itemName),
    onFailure: tellInsuranceFailure,
  })
  // Until data arrives this holds just the order number, so every other field read from it must
  // cope with undefined.
  const policy: Policy = { orderId, ...load.data }
  const { insuranceCode, insuranceName, effectDate, expireDate, expireRemind, expireRemindButton } = policy
  const status = statusText(policy.policyStatus)
  const isExpired = policy.policyStatus === PolicyStatus.Expired

  function renew() {
    logClick('PolicyDetail_Renew', insuranceName, CLICK)
    openRenewal(navigation, policy)
  }

  function buyMore() {
    logClick('InsurancePolicyDetail_More', itemName)
    // An expired policy leads back to its own product, so the type, code and name go along.
    // Otherwise the insurance home replaces screens of the stack.
    if (isExpired) openProduct(navigation, policy.insuranceType, { insuranceCode, insuranceName })
    else replaceScreens(navigation, 2, 'InsuranceHome', {})
  }

  // The card drops rows whose text is empty. Duration gets an empty text unless both dates are
  // known, so half a period is never shown.
  const rows = [
    resultRow('Policy Number', policy.policyNo, true),
    resultRow('Insured', policy.insuredName),
    resultRow('Duration', effectDate && expireDate ? coverPeriod(policy) : ''),
    resultRow('Premium', amountFmt(policy.premium)),
    resultRow('Insurer', policy.orgName),
  ]
  const more = (
    <MainButton type="secondary" title={isExpired ? 'Create New Policy' : 'Get more policies'} onPress={buyMore} />
  )

  return (
    <InsurancePage navigation={navigation} title="Policy Details" load={load} foot={load.data && more}>
      <FormCard>
        <Flex gap="spacingX4" marginBottom="spacingX2">
          <CardTitle>{insuranceName}</CardTitle>
          {!!status && (
            <Box
              backgroundColor={policy.policyStatus === PolicyStatus.Active ? 'colorSuccess' : 'colorTextAssist'}
              paddingHorizontal="spacingX3"
              style={{ borderRadius: px(8), borderBottomLeftRadius: 0 }}
            >
              <Text variant="fontT2" color="iconWhite">
                {status}
              </Text>
            </Box>
          )}
        </Flex>
        <ResultRows rows={rows.filter(({ right }) => right.text)} />
        <Persons policy={policy} />
        {!!expireRemind && (
          <Notice text={expireRemind} action={{ title: expireRemindButton || 'Renew', onPress: renew }} />
        )}
      </FormCard>
      <PolicyActions {...{ navigation, policy, itemName }} onChanged={load.doubt} />
      <CoverListView insuranceCode={insuranceCode} insuranceTermList={policy.insuranceCoversList} />
    </InsurancePage>
  )
}
