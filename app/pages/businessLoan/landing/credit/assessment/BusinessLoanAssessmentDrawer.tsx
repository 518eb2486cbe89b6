/*
 * Asks the assessment questions in a popup, submits the answers and shows the estimate. Assessment
 * holds all the state: the questions come from a load, the step picks one of them, and the chosen
 * codes are kept by step until they are submitted. Its checks before drawing run in a fixed order,
 * namely result, submission, missing question, and then the question itself. A failed submission
 * leaves step and answers alone, so the merchant is back at the last question. The button of the
 * result calls the onApply of the landing.
 */
import { GradientText, LoadFailed } from 'app/components'
import { staticFile } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Button, Loading, Popup, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { getUserIdFromBridge } from '../../../shared/host'
import { BusinessLoanPreUI } from '../../../shared/landingConstants'
import { tellLandingFailure } from '../../start/useLandingStart'
import { type AssessmentQuestion, questionsToAsk } from './model'
import { AssessmentRadioCheckIcon, AssessmentSubmittingOrb, renderTipsWithHighlightedPercents } from './parts'
import { type AssessmentResult, fetchAssessmentQuestions, submitAssessmentAnswers } from './service'
import { createStyles, type DrawerStyles } from './styles'

// UNCONFIRMED(operations): this picture.
const RESULT_PICTURE = staticFile('business-loan/landing/assessment.png')

/**
 * Data without usable questions is no failure here, because questionsToAsk then returns the
 * built-in ones. A request that rejects gives no list at all, and the drawer offers a retry.
 */
const loadQuestions = async () => questionsToAsk((await fetchAssessmentQuestions()).data)

/**
 * Pairs questions and choices by position, so both arrays must keep the same order. With q1 at
 * step 0 and chosen[0] of "a", the first answer is q1 with "a".
 */
async function assess(questions: AssessmentQuestion[], chosen: string[]) {
  // The buttons demand an answer at each step before going on, so the empty code only covers a gap
  // in the array.
  const answers = questions.map(({ questionCode }, step) => ({ questionCode, optionCode: chosen[step] ?? '' }))
  const result = dataOf(
    await submitAssessmentAnswers({ userId: getUserIdFromBridge(), systemType: 'android', answers }),
  )
  // These three fields are the content of the result card. A reply with only tips or a button text
  // would leave the card blank, so it counts as a failure and the merchant can submit again.
  if (!result.amount && !result.topDesc && !result.bottomDesc) throw new Error('The reply holds no result')
  return result
}

/**
 * Each text is drawn only when it is not empty. The button is disabled only by an explicit false,
 * so a reply without buttonCanClick leaves it usable.
 */
function Result({ result, styles, onApply }: { result: AssessmentResult; styles: DrawerStyles; onApply: () => void }) {
  const { topDesc, amount, bottomDesc, tips } = result
  return (
    <>
      <View style={styles.resultCard}>
        <Image source={{ uri: RESULT_PICTURE }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        {!!topDesc && <Text style={styles.resultText}>{topDesc}</Text>}
        {!!amount && (
          <GradientText
            text={amount}
            colors={BusinessLoanPreUI.PRIVILEGE_VALUE_GRADIENT.COLORS}
            maxWidth={px(296)}
            style={styles.resultValue}
          />
        )}
        {!!bottomDesc && <Text style={styles.resultText}>{bottomDesc}</Text>}
      </View>
      {!!tips && <Text style={styles.tips}>{renderTipsWithHighlightedPercents(tips)}</Text>}
      <Button
        block
        marginTop="spacingX10"
        title={result.buttonText || 'Apply Now'}
        disabled={result.buttonCanClick === false}
        onPress={onApply}
      />
    </>
  )
}

function Assessment({ styles, onApply }: { styles: DrawerStyles; onApply: () => void }) {
  const { colors } = useTheme()
  const { run, isRunning } = useOneAtATime()
  // The empty default covers the time before the load has finished and the case in which it
  // failed. Then question is undefined and isLast is false, since step 0 is not -1.
  const { data: questions = [], hasFailed, reload } = useLoad(loadQuestions)
  const [step, setStep] = useState(0)
  /** The code of the chosen option, by step. */
  const [chosen, setChosen] = useState<string[]>([])
  const [result, setResult] = useState<AssessmentResult>()
  const question = questions[step]
  const isLast = step === questions.length - 1

  // Passing the failure handler as the second argument of then keeps it to errors of the
  // submission itself. An empty outcome is ignored, so it cannot replace the question with a blank
  // result.
  const submit = () =>
    run(() => assess(questions, chosen)).then(outcome => outcome && setResult(outcome), tellLandingFailure)

  // Comes before the other checks, because the questions and the step are still set once the
  // result is there.
  if (result) return <Result result={result} styles={styles} onApply={onApply} />
  // Takes the place of the question while the answers are on their way, so Submit cannot be
  // pressed twice. The state lives in this component and not in the question view, so it survives
  // this.
  if (isRunning) {
    return (
      <View style={styles.middle}>
        <AssessmentSubmittingOrb primaryColor={colors.colorPrimary} styles={styles} />
        <Text style={styles.submitting}>Estimating your limit...</Text>
      </View>
    )
  }
  // A finished load has at least one question, so a missing one means that the load is still
  // running or has failed.
  if (!question) {
    return <View style={styles.middle}>{hasFailed ? <LoadFailed onRetry={reload} /> : <Loading />}</View>
  }

  // Compares with undefined and not by truthiness, because a chosen option with an empty code
  // still counts as an answer.
  const isAnswered = chosen[step] !== undefined
  // The step is the key of the scroll view, so each question mounts a new one that starts at its
  // top instead of keeping the scroll position of the question before.
  return (
    <>
      <View accessibilityLabel={`Question ${step + 1} of ${questions.length}`} style={styles.steps}>
        {questions.map(({ id }, index) => (
          <View key={id} style={[styles.step, index <= step && styles.stepReached]} />
        ))}
      </View>
      <ScrollView key={step} bounces={false}>
        <Text accessibilityRole="header" style={styles.question}>
          {question.title}
        </Text>
        {typeof question.description === 'string' && <Text style={styles.description}>{question.description}</Text>}
        {question.options.map(({ id, optionCode, label }) => {
          // Options are matched by code and not by id, so two options with the same code in one
          // question would both appear chosen.
          const isChosen = chosen[step] === optionCode
          // Writes into a copy, since React would skip the update if it got the same array again.
          // From ["a"], choosing "gt24" at step 1 gives ["a", "gt24"]. Going back to choose "b" at
          // step 0 gives ["b", "gt24"], so later answers are kept.
          const choose = () => setChosen(Object.assign([...chosen], { [step]: optionCode }))
          return (
            <Pressable
              key={id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              style={styles.option}
              onPress={choose}
            >
              <Text style={styles.label}>{label}</Text>
              <View style={[styles.radio, isChosen ? styles.radioOn : styles.radioOff]}>
                {isChosen && <AssessmentRadioCheckIcon />}
              </View>
            </Pressable>
          )
        })}
      </ScrollView>
      <View style={styles.footer}>
        {step > 0 && <Button type="secondary" title="Return" style={styles.button} onPress={() => setStep(step - 1)} />}
        <Button
          title={isLast ? 'Submit' : 'Next'}
          disabled={!isAnswered}
          style={[styles.button, !isAnswered && styles.buttonDisabled]}
          textStyle={isAnswered && styles.buttonText}
          onPress={() => (isLast ? void submit() : setStep(step + 1))}
        />
      </View>
    </>
  )
}

interface Props {
  visible: boolean
  onClose: () => void
  /** The button of the result. */
  onApply: () => unknown
}

/**
 * One question per step, then the limit that the server estimates from the answers. Starts again each time it opens.
 */
export default function BusinessLoanAssessmentDrawer({ visible, onClose, onApply }: Props) {
  const { colors } = useTheme()
  const styles = createStyles(
    colors.colorPrimary,
    colors.colorBackgroundGray,
    colors.colorPrimaryDisabled,
    colors.colorBackgroundWhite,
    colors.colorTextMain,
    colors.colorTextNormal,
    colors.whiteFont,
  )
  return (
    <Popup visible={visible} title="Check My Limit" onClose={onClose}>
      <View style={styles.sheet}>
        <Assessment styles={styles} onApply={() => void onApply()} />
      </View>
    </Popup>
  )
}

BusinessLoanAssessmentDrawer.displayName = 'BusinessLoanAssessmentDrawer'
