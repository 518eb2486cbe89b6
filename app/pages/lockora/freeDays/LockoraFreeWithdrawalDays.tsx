/*
 * Shows the member's next free withdrawal day, all the free days of the plan and the fee rule, and
 * leads on to the page that changes them. One load feeds the whole page, and the loaded plan
 * travels to the next page as a route parameter.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { FormCard, SavingsPage } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { formatLocalTime } from 'app/utils'
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { withdrawDateInfoDetail } from '../service'
import { DaysAndRule } from './FreeWithdrawalDays'

export default function LockoraFreeWithdrawalDays({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const load = useLoad(() => withdrawDateInfoDetail().then(dataOf), { keepsFresh: true })
  // Without data the plan is an empty object, so its fields are undefined and the code below needs
  // no checks of its own.
  const plan = load.data ?? {}
  useScreenView('FreeWithdrawalDays_View', 'event_type')

  function change() {
    // The next page can change the plan, so the copy held here is put in doubt before leaving.
    load.doubt()
    // The settings page takes its first values from `detail` and does not load the plan itself.
    navigation.navigate('LockoraSetFreeWithdrawalDays', { detail: plan })
  }

  return (
    <SavingsPage navigation={navigation} title="Free Withdrawal Days" load={load}>
      <FormCard marginTop="spacingX2" gap="spacingX4">
        <Flex gap="spacingX3">
          <IconFont name="Schedule" size={px(16)} color={colors.colorPrimary} />
          <Text variant="fontT3" color="colorTextNormal">
            {plan.isFreeWithdrawDate ? 'Today is your Free Withdrawal Day:' : 'Your Next Free Withdrawal Day:'}
          </Text>
        </Flex>
        <Text variant="fontT6" color="colorTextMain" fontWeight="700">
          {formatLocalTime(plan.nextWithdrawDate, 'dddd, MMM DD YYYY')}
        </Text>
      </FormCard>
      <DaysAndRule plan={plan} />
      <TouchableOpacity accessibilityRole="button" onPress={change}>
        <FormCard
          flexDirection="row"
          alignItems="center"
          minHeight={px(52)}
          marginTop="spacingNull"
          marginBottom="spacingX6"
        >
          <Text variant="fontT3_M" color="colorTextMain" flex={1}>
            Set Your Free Withdrawal Days
          </Text>
          <IconFont name="right" size={px(16)} color={colors.colorTextAssist} />
        </FormCard>
      </TouchableOpacity>
    </SavingsPage>
  )
}
