import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { untilInFront } from 'app/bridge/sight'
import { LoadFailed } from 'app/components'
import { adjustRatio, isFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, TextField, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { PlainPage } from '../components/PlainPage'
import { NavigationSource, useBusinessLoanNavigation } from './useBusinessLoanNavigation'
import { getBizTypeByScenario, REASON_TYPE, useQuestionnaire } from './useQuestionnaire'

const SOURCES = {
  CREDIT: NavigationSource.CREDIT_APPLICATION,
  INCREASE_AMOUNT: NavigationSource.CREDIT_LIMIT_INCREASE,
  MERCHANT_LOAN: NavigationSource.BUSINESS_LOAN,
}

interface ItemProps {
  title?: string
  selected: boolean
  isSingleSelect?: boolean
  onChange: () => void
}

function QuestionnaireItem({ title, selected, isSingleSelect, onChange }: ItemProps) {
  const { colors } = useTheme()
  const [marked, unmarked] = isSingleSelect ? ['CircleFill', 'CircleOutline'] : ['CheckboxFill', 'CheckboxOutline']
  return (
    <TouchableOpacity
      accessibilityRole={isSingleSelect ? 'radio' : 'checkbox'}
      aria-checked={selected}
      activeOpacity={0.6}
      onPress={onChange}
    >
      <Flex paddingVertical="spacingX6" gap="spacingX4" borderBottomWidth={1} borderColor="colorSeparateLine">
        <Text variant="fontT3" color="colorTextMain" flex={1}>
          {title}
        </Text>
        <IconFont
          name={selected ? marked : unmarked}
          size={px(20)}
          color={selected ? colors.colorPrimary : colors.colorTextAssist}
        />
      </Flex>
    </TouchableOpacity>
  )
}

/** Asks a merchant why they leave a business-loan offer. */
export default function Questionnaire({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { scenario?: string } }
}) {
  const { colors } = useTheme()
  const scenario = route.params?.scenario
  const { state, fetchReasonList, submitReasons } = useQuestionnaire({ scenario })
  const { navigateBack } = useBusinessLoanNavigation({ source: SOURCES[getBizTypeByScenario(scenario)] })
  const [positions, setPositions] = useState<number[]>([])
  const [words, setWords] = useState('')
  const { reasonList, isLoading } = state
  const hasReasons = reasonList.length > 0

  const leave = () => isFastClick() || navigateBack()
  useBackHandler(navigation, leave)
  const toggle = (at: number) =>
    setPositions(positions.includes(at) ? positions.filter(each => each !== at) : [...positions, at])
  const submit = async () => {
    if (await submitReasons(positions, words)) await untilInFront(navigation).then(navigateBack)
  }

  return (
    <PlainPage
      avoidsKeyboard
      title="Feedback"
      loading={isLoading}
      onBack={leave}
      foot={hasReasons && <Button block title="Submit" onPress={submit} />}
    >
      {hasReasons && (
        <Box marginVertical="spacingX6" gap="spacingX2">
          <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain">
            Why are you leaving?
          </Text>
          <Text variant="fontT3" color="colorTextNormal">
            Choose all that apply. It helps us make you a better offer.
          </Text>
        </Box>
      )}
      {reasonList.map((entry, at) => (
        <QuestionnaireItem
          key={entry.reason}
          title={entry.reason}
          selected={positions.includes(at)}
          onChange={() => toggle(at)}
        />
      ))}
      {positions.some(at => Number(reasonList[at]?.type) === REASON_TYPE.OTHERS) && (
        <Box
          backgroundColor="colorBackgroundGray"
          borderRadius="borderRadiusX4"
          padding="spacingX6"
          marginVertical="spacingX6"
        >
          <TextField
            multiline
            maxLength={200}
            placeholder="Tell us your reason"
            placeholderTextColor={colors.colorTextAssist}
            value={words}
            style={{
              height: adjustRatio(84),
              padding: 0,
              fontSize: px(16),
              textAlignVertical: 'top',
              color: colors.colorTextMain,
            }}
            onChangeText={setWords}
          />
        </Box>
      )}
      {!hasReasons && !isLoading && <LoadFailed onRetry={fetchReasonList} />}
    </PlainPage>
  )
}
