/*
 * Runs the policyholder step of life cover and passes the completed person on with the relation
 * list, so the beneficiary form can show at once. It sends no `type`, which marks the first
 * beneficiary.
 */
import type { Navigation } from 'app/bridge'
import { logClick } from '../analytics'
import type { Purchase } from '../types'
import { PolicyholderForm } from './PolicyholderForm'

export default function PolicyholderInfo({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: Purchase }
}) {
  const purchase = route.params ?? {}
  return (
    <PolicyholderForm
      isForLife
      navigation={navigation}
      purchase={purchase}
      onPress={() => logClick('PolicyholderInformation_Next')}
      onDone={(insured, { relationList }) =>
        navigation.navigate('BeneficiaryInfo', { ...purchase, insured, relationList })
      }
    />
  )
}
