/*
 * Draws the scrolling body of the form and the button below it. BusinessInfoContent keeps what it
 * needs for the frame and passes the other props to StepContentRenderer, which picks the form for
 * the current step. The ref factory travels by context instead, so a FieldSpot at any depth can
 * register its box for scrolling. Nothing here holds state: the step, the lock and the handlers
 * come from the caller.
 */
import { getScrollViewProps, ok_str } from 'app/utils'
import { Box, Button, px, useTheme } from 'design-kit'
import type { ContextType, ReactNode, Ref } from 'react'
import { type Animated, ScrollView, type ScrollViewInstance } from 'react-native'
import { BusinessInformationErrorCard as ErrorCard, SvgIcon } from '../../shared/components'
import type { ErrorCardProps } from '../../shared/components/Banner'
import { BasicInformationEnhanced } from '../basic/BasicInformationEnhanced'
import { PAGE_CONFIG, STEP_CONFIG } from '../constants'
import { ContactInformationEnhanced, type ContactStepProps } from '../contact/ContactInformationEnhanced'
import { DescriptionInformationEnhanced } from '../description/DescriptionInformationEnhanced'
import { FieldSpots } from './FieldSpot'
import { AnimatedFormContainer } from './keyboard'

export interface StepContentProps extends ContactStepProps {
  currentStep: number
  keyboardOffset: Animated.Value
  onFocusBusinessName?: () => void
  /** Shown above the step. */
  backgroundGradient?: ReactNode
  /** Any value but "routeNode" shows the older description step. */
  adapterMode?: string
  /** The short form: premises, photo and revenue are on the first step. */
  hideSimplifiedFields?: boolean
}

/**
 * What is not named in the parameters ends up in `contact` and goes to the contact form whole, so
 * a new prop of that form needs no change here. The default mode applies only to undefined.
 */
export function StepContentRenderer({
  currentStep,
  keyboardOffset,
  onFocusBusinessName,
  backgroundGradient,
  adapterMode = 'routeNode',
  hideSimplifiedFields,
  ...contact
}: StepContentProps) {
  const { colors } = useTheme()
  switch (currentStep) {
    // The card above this step shows just the "topStep1" part of the service's answer, apart from
    // the general error card that BusinessInfoContent puts above all steps.
    case STEP_CONFIG.BASIC_INFO:
      return (
        <>
          <ErrorCard
            businessInformationErrors={ok_str(contact.apiResponseData, 'topStep1')}
            backgroundColor={colors.colorFigmaErrorBackground}
            textColor={colors.colorFigmaError}
            testID="basic-information-error-card"
          />
          {backgroundGradient}
          <BasicInformationEnhanced onFocusName={onFocusBusinessName} hideSimplifiedFields={hideSimplifiedFields} />
        </>
      )
    // Only this step sits in the animated container, so a change of keyboardOffset does not move
    // the other two.
    case STEP_CONFIG.CONTACT_DETAIL:
      return (
        <AnimatedFormContainer keyboardOffset={keyboardOffset}>
          {backgroundGradient}
          <ContactInformationEnhanced {...contact} />
        </AnimatedFormContainer>
      )
    case STEP_CONFIG.DESCRIPTION_INFO:
      return (
        <>
          {backgroundGradient}
          <DescriptionInformationEnhanced isLegacy={adapterMode !== 'routeNode'} />
        </>
      )
    // A step number outside the three cases leaves the area empty instead of throwing.
    default:
      return null
  }
}

/** The error card with an information icon. */
export function BusinessInformationErrorCard({ iconColor, ...card }: ErrorCardProps & { iconColor?: string }) {
  const { colors } = useTheme()
  // This icon is a fallback: a leadingIcon given by the caller wins. Position and alignment can be
  // overridden too, because the card's props are spread after them.
  const icon = <SvgIcon name="infoCircle16" size={px(16)} color={iconColor ?? colors.colorPrimary} />
  return (
    <ErrorCard leadingIconPosition="left" leadingIconAlign="center" {...card} leadingIcon={card.leadingIcon ?? icon} />
  )
}

interface ContentProps extends StepContentProps {
  stepsComponent?: ReactNode
  businessInformationErrors?: string
  scrollRef?: Ref<ScrollViewInstance>
  /** The `at` of `useFormScroll`: returns the ref of a field's box. */
  at: ContextType<typeof FieldSpots>
  isLocked?: boolean
}

export function BusinessInfoContent({
  stepsComponent,
  businessInformationErrors,
  scrollRef,
  isLocked,
  at,
  ...step
}: ContentProps) {
  const { spacing } = useTheme()
  // flexGrow lets short content fill the height of the scroll view.
  const contentContainerStyle = { flexGrow: 1, paddingHorizontal: spacing.spacingX8, paddingBottom: 100 }
  // The lock wraps only the step. While it is on, touches do not reach the fields, but the page
  // can still be scrolled because the ScrollView lies outside the box.
  return (
    <ScrollView ref={scrollRef} {...getScrollViewProps({ scrollsToTop: true, contentContainerStyle })}>
      {stepsComponent}
      <BusinessInformationErrorCard businessInformationErrors={businessInformationErrors} />
      <Box pointerEvents={isLocked ? 'none' : 'auto'}>
        <FieldSpots value={at}>
          <StepContentRenderer {...step} />
        </FieldSpots>
      </Box>
    </ScrollView>
  )
}

const FINAL_STEP = STEP_CONFIG.MAX_STEP

interface BottomButtonProps {
  currentStep: number
  /** On a page that raises the limit, the buttons are part of the content. */
  isAddCredit?: boolean
  /** Makes an earlier step the last one. */
  forceSubmit?: boolean
  disabled?: boolean
  isSubmitting?: boolean
  onNext: () => void
  onSubmit: () => void
}

/**
 * The same button serves both actions. For example, with forceSubmit on the contact step it shows
 * the submit label and calls onSubmit, although a later step exists. While isSubmitting is set,
 * the button is disabled and shows its loading state, whatever `disabled` says.
 */
export function NavigatorBottomButton(props: BottomButtonProps) {
  if (props.isAddCredit) return null
  const isLast = props.forceSubmit || props.currentStep === FINAL_STEP
  return (
    <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8" paddingVertical="spacingX6">
      <Button
        block
        title={isLast ? PAGE_CONFIG.BUTTON_LABELS.SUBMIT : PAGE_CONFIG.BUTTON_LABELS.NEXT}
        disabled={props.disabled || props.isSubmitting}
        loading={props.isSubmitting}
        onPress={isLast ? props.onSubmit : props.onNext}
      />
    </Box>
  )
}
