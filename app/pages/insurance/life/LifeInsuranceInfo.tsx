/*
 * Confirms a life purchase and manages its list of beneficiaries. The list starts with the entry
 * from the route; after that the beneficiary screen changes it through a callback that it receives
 * as a route parameter. The order is placed only when the terms pass and the shares add up to
 * exactly 100. The covers are read separately, so the rest of the page doesn't wait for them.
 */
import type { Navigation } from 'app/bridge'
import { WhenRead } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { Box, Flex, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { logClick } from '../analytics'
import { CoverListView } from '../components/Covers'
import { InsurancePage } from '../components/InsurancePage'
import { CardTitle, Link, PriceBar, TextValue } from '../components/parts'
import { useTerms } from '../components/Terms'
import { tellInsuranceFailure } from '../form'
import { useOrder } from '../order/useOrder'
import { fullName, getDurationTextByType } from '../rules'
import { getInsureV2Preview } from '../service'
import type { Beneficiary, Purchase } from '../types'
import { type BenefiOperate, changedList, lifeOrder, totalShare } from './model'

interface Props {
  navigation: Navigation
  route: { params?: Purchase & { beneficiaryEntity?: Beneficiary } }
}

/** The last step of life cover: who gets which share. */
export default function LifeInsuranceInfo({ navigation, route }: Props) {
  // The first beneficiary is split off, so that `purchase` holds only what the order and the price
  // need. From here on the list in state is the one source of beneficiaries.
  const { beneficiaryEntity, ...purchase } = route.params ?? {}
  const { insuranceCode } = purchase
  const { colors } = useTheme()
  const terms = useTerms(insuranceCode)
  const { placeOrder } = useOrder(navigation, { price: purchase, terms })
  // The covers are asked for with an empty insured person and `isSelf`, so this read doesn't
  // depend on who was entered in the earlier steps.
  const preview = useLoad(() => getInsureV2Preview({ insuranceCode, insured: {}, isSelf: true }).then(dataOr({})), {
    onFailure: tellInsuranceFailure,
  })
  // The route's entry is used for the first render only; later changes go through `benefiOperate`.
  const [beneficiaries, setBeneficiaries] = useState(beneficiaryEntity ? [beneficiaryEntity] : [])

  // Another screen holds this function and calls it later, possibly after this one has rendered
  // again. The updater form therefore works on the current list, where a captured `beneficiaries`
  // could be out of date and lose a change.
  const benefiOperate: BenefiOperate = (...change) => setBeneficiaries(list => changedList(list, ...change))
  // Neither an index nor an item is passed: the form starts empty and the result is appended.
  const add = () => navigation.navigate('BeneficiaryInfo', { type: 'add', benefiOperate, insuranceCode })

  function edit(item: Beneficiary, index: number) {
    logClick('Beneficiary_Edit')
    // The last beneficiary can't be removed, so a list that has an entry never becomes empty. With
    // two entries both can be removed, but once one is gone the other can only be edited.
    const canDel = beneficiaries.length > 1
    // The index is the only link back to the row, as entries carry no id of their own. It stays
    // valid because the list changes only through the screen that this opens.
    navigation.navigate('BeneficiaryInfo', { type: 'edit', index, item, canDel, benefiOperate, insuranceCode })
  }

  function next() {
    logClick('LifeAssuranceConfirmation_Next')
    // The terms come first, so the reminder about shares appears only once they pass.
    if (!terms.passes()) return
    // Shares of 60 and 40 place the order, while 60 and 30 give 90 and open the reminder. Each
    // form accepts up to 100 for its own entry, so the sum can be checked only here.
    if (totalShare(beneficiaries) === 100) return placeOrder(lifeOrder(purchase, beneficiaries))
    Modal.alert({
      title: 'Reminder',
      content: 'Please reallocate the proportions to ensure the total allocation for beneficiaries is 100%.',
      okText: 'Confirm',
    })
  }

  return (
    <InsurancePage
      navigation={navigation}
      title="Confirmation"
      terms={terms}
      foot={<PriceBar price={purchase} onNext={next} />}
    >
      <FormCard paddingVertical="spacingX2">
        <TextValue title="Insurance Name" value={purchase.insuranceName} />
        <TextValue title="Insured" value={fullName(purchase.insured)} />
        <TextValue title="Policy Period" value={getDurationTextByType(purchase.durationType)} />
      </FormCard>
      <FormCard gap="spacingX6">
        <Flex>
          <CardTitle>Beneficiaries</CardTitle>
          <Link text="Add" onPress={add} />
        </Flex>
        {beneficiaries.map((entry, index) => (
          <Pressable key={index} accessibilityRole="button" onPress={() => edit(entry, index)}>
            <Flex gap="spacingX6">
              <Box padding="spacingX5" borderRadius="borderRadiusX10" backgroundColor="colorPrimarySecondary">
                <IconFont name="me" size={px(20)} color={colors.colorPrimary} />
              </Box>
              <Box flex={1} gap="spacingX1">
                <Text variant="fontT3_M" color="colorTextMain">{`${fullName(entry)}(${entry.relation})`}</Text>
                <Text variant="fontT2" color="colorTextNormal">{`Benefits Proportion: ${entry.percent}%`}</Text>
              </Box>
              <IconFont name="Edit" size={px(18)} color={colors.colorTextAssist} />
            </Flex>
          </Pressable>
        ))}
      </FormCard>
      <WhenRead load={preview}>
        {({ insuranceCoversList }) => (
          <CoverListView isShowPoint insuranceCode={insuranceCode} insuranceTermList={insuranceCoversList} />
        )}
      </WhenRead>
    </InsurancePage>
  )
}
