/*
 * Collects stars, service features and a free text for one case and submits them as a review. The
 * form starts empty, or from a default evaluation when the route asks for that, and lives in local
 * state until it is confirmed. Confirming needs at least one star. A successful submission locks
 * the button, thanks the member and leaves the page, while a failed one keeps the input for
 * another try.
 */
import { ratingStars } from 'app/assets/kovalo-premium/drawings'
import RNBridge, { type Navigation } from 'app/bridge'
import { Card, Page } from 'app/components'
import { toastFailure } from 'app/request'
import { AdaptStyleSheet, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, px, Separator, Text, TextField, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { RatingLevel, StarRating } from './components/StarRating'
import { type Evaluation, submitOutboundReviewForCustomer } from './service'

// UNCONFIRMED(operations): the features, and the length of a suggestion.
const FEATURES = ['Quick response', 'Friendly', 'Professional', 'Clear answers', 'Problem solved']
/**
 * The limit applies to the text before it is trimmed. The counter under the field uses length,
 * which counts UTF-16 units, so many emoji take two.
 */
const MAX_LENGTH = 200

interface Props {
  navigation: Navigation
  route: { params?: { specificNo?: string; needDefaultRating?: boolean; outBoundTaskEvaluateDefaultDTO?: Evaluation } }
}

/** The member reviews a finished call. */
export default function KovaloPremiumCustomerRating({ navigation, route }: Props) {
  const { specificNo = '', needDefaultRating, outBoundTaskEvaluateDefaultDTO } = route.params ?? {}
  // The default evaluation counts only together with the flag. The detail page passes just the
  // case number, so from there the form opens with no stars and no features.
  const preset = needDefaultRating ? outBoundTaskEvaluateDefaultDTO : undefined
  const { colors, theme } = useTheme()
  const { run, isRunning } = useOneAtATime()
  // The preset is read on the first render alone; later changes of the route parameters do not
  // overwrite what the member chose.
  const [score, setScore] = useState(preset?.score ?? 0)
  const [serviceFeatures, setFeatures] = useState(preset?.serviceFeatures ?? [])
  const [suggestion, setSuggestion] = useState('')
  // The screen still takes taps while it slides away.
  const [isSent, setIsSent] = useState(false)
  // Preset features that are not in the fixed list get a chip too, or the member could not
  // deselect them. The Set keeps the order and drops repeats: a preset of "Friendly" and "On time"
  // gives six chips, "On time" last. The names serve as keys, so they have to be unique.
  const offered = [...new Set([...FEATURES, ...(preset?.serviceFeatures ?? [])])]

  // The updater works on the latest list and returns a new array, so quick taps on several chips
  // do not undo each other.
  const toggle = (name: string) =>
    setFeatures(chosen => (chosen.includes(name) ? chosen.filter(other => other !== name) : [...chosen, name]))

  async function submit() {
    const review = { specificNo, score, serviceFeatures, suggestion: suggestion.trim() }
    // Going on takes a truthy reply. Otherwise the function ends before isSent is set, so the form
    // keeps its content and can be submitted again.
    if (!(await run(() => submitOutboundReviewForCustomer(review)).catch(toastFailure))) return
    // Set before the page is popped and not reset afterwards, so the button stays disabled until
    // the screen is gone.
    setIsSent(true)
    RNBridge.showShortToast('Thank you for your feedback')
    RNBridge.pop(navigation)
  }

  return (
    <Page
      useScroll
      avoidsKeyboard
      title="Rate Our Service"
      contentStyle={{ backgroundColor: colors.colorBackgroundGray }}
      foot={<Button block title="Confirm" disabled={score < 1 || isSent} loading={isRunning} onPress={submit} />}
    >
      <Card marginTop="spacingX6" title="How was your call?" borderRadius="borderRadiusX8">
        <Flex justifyContent="space-between">
          <StarRating {...ratingStars[theme]} defaultRating={score} onRatingChange={setScore} starStyle={styles.star} />
          {score > 0 && <RatingLevel level={score} size={20} />}
        </Flex>
        <Text variant="fontT3" color="colorTextMain" style={styles.heading}>
          Service features
        </Text>
        <Flex flexWrap="wrap" gap="spacingX4">
          {offered.map(name => (
            <Chip key={name} name={name} isChosen={serviceFeatures.includes(name)} onPress={() => toggle(name)} />
          ))}
        </Flex>
        <Text variant="fontT3" color="colorTextMain" style={styles.heading}>
          Other suggestions
        </Text>
        <TextField
          multiline
          value={suggestion}
          maxLength={MAX_LENGTH}
          placeholder="Tell us what we can do better"
          placeholderTextColor={colors.colorTextAssist}
          onChangeText={setSuggestion}
          style={[styles.input, { color: colors.colorTextMain }]}
        />
        <Text variant="fontT2" color="colorTextAssist" textAlign="right">
          {suggestion.length}/{MAX_LENGTH}
        </Text>
        <Separator marginTop="spacingX2" />
      </Card>
    </Page>
  )
}

/**
 * Holds no state: the look and the checked state for screen readers both come from isChosen, which
 * the page derives from its list.
 */
const Chip = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable accessibilityRole="checkbox" aria-checked={isChosen} onPress={onPress}>
    <Box backgroundColor={isChosen ? 'colorPrimarySecondary' : 'colorBackgroundGray'} style={styles.chip}>
      <Text variant="fontT2" color={isChosen ? 'colorPrimary' : 'colorTextMain'}>
        {name}
      </Text>
    </Box>
  </Pressable>
)

const styles = AdaptStyleSheet.create({
  star: { width: 28, height: 28, marginRight: 8, marginVertical: 4 },
  heading: { marginTop: 20, marginBottom: 10 },
  chip: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: px(16) },
  input: { minHeight: px(64), padding: 0, fontSize: 16, textAlignVertical: 'top', outlineWidth: 0 },
})
