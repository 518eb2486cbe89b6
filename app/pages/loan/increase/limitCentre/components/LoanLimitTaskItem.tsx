import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { isFastClick, useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { type DimensionValue, TouchableOpacity } from 'react-native'
import type { CreditLimitCenterMaterial } from '../../../api/financeService'
import { useLoanAccent } from '../../../components/LoanButton'
import { Label, TaskPill } from '../../components/parts'
import { CreditLimitCenterApplySimpleStatus as Status } from '../../constants'
import { openTask } from '../tasks'

interface LoanLimitTaskItemProps {
  accountType?: number
  data: CreditLimitCenterMaterial
  /** Called for each press, whatever it does. */
  callback?: () => void
  /** In design units; the row grows with long texts. */
  height?: number
  contentWidth?: DimensionValue
  /** The row is on the page with the review's result. */
  isFromReslut?: boolean
}

const WITHOUT_ARROW = ['NIN', 'BVN', 'T2_AUTH', 'T3_AUTH', 'PERSONAL_INFO', 'KOVALO_CARD_CONTACT_VERIFY']

function State({ code = '', applySimpleStatus: status = '', buttonName }: CreditLimitCenterMaterial) {
  const { colors } = useTheme()
  const inks: Record<string, string> = {
    [Status.UNDER_REVIEW]: colors.colorTextAssist,
    [Status.LIMIT_UNCHANGED]: colors.colorTextAssist,
    [Status.APPROVAL]: useLoanAccent(),
    [Status.FAILED]: colors.colorError,
  }
  const color = inks[status]
  if (status === Status.VERIFY) return <TaskPill title={buttonName} />
  if (!color) return null
  return (
    <Flex gap="spacingX1">
      <Text variant="fontT2" style={{ color }}>
        {buttonName}
      </Text>
      {(status === Status.FAILED || !WITHOUT_ARROW.includes(code)) && (
        <IconFont name="right" size={px(14)} color={color} />
      )}
    </Flex>
  )
}

export function LoanLimitTaskItem(props: LoanLimitTaskItemProps) {
  const { accountType, data, callback, height = 66, contentWidth = '100%', isFromReslut = false } = props
  const navigation = useNavigation<Navigation>()
  const { run } = useOneAtATime()

  function press() {
    if (isFastClick()) return
    callback?.()
    void run(() => openTask(navigation, data, { accountType, isFromReslut }))
  }

  return (
    <Flex
      minHeight={px(height)}
      paddingLeft="spacingX6"
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
    >
      <Box flex={1} gap="spacingX1" paddingVertical="spacingX4">
        <Flex flexWrap="wrap" columnGap="spacingX3">
          <Text variant="fontT3_M" color="colorTextMain">
            {data.name}
          </Text>
          <Box>
            <Label text={data.tag} color="colorAssist" />
          </Box>
        </Flex>
        {!!data.desc && (
          <Text variant="fontT2" color="colorTextAssist" style={{ width: contentWidth }}>
            {data.desc}
          </Text>
        )}
      </Box>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={[data.name, data.buttonName].filter(Boolean).join(': ')}
        style={{ alignSelf: 'stretch', justifyContent: 'center', paddingLeft: px(8), paddingRight: px(12) }}
        onPress={press}
      >
        <State {...data} />
      </TouchableOpacity>
    </Flex>
  )
}
