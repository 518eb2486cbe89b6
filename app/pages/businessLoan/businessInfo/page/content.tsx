import { getScrollViewProps } from 'app/utils'
import { Box, Button, px, useTheme } from 'design-kit'
import type { ContextType, ReactNode, Ref } from 'react'
import { type Animated, ScrollView, type ScrollViewInstance } from 'react-native'
import { BusinessInformationErrorCard as ErrorCard, SvgIcon } from '../../shared/components'
import type { ErrorCardProps } from '../../shared/components/Banner'
import { BasicInformationEnhanced } from '../basic/BasicInformationEnhanced'
import { COMPONENT_NAME_MAP, PAGE_CONFIG, STEP_CONFIG } from '../constants'
import { ContactInformationEnhanced, type ContactStepProps } from '../contact/ContactInformationEnhanced'
import { DescriptionInformationEnhanced } from '../description/DescriptionInformationEnhanced'
import { FieldSpots } from './FieldSpot'
import { AnimatedFormContainer } from './keyboard'

type StepKey = keyof typeof COMPONENT_NAME_MAP

interface StepContentProps
  extends Omit<ContactStepProps, 'showSaveButton' | 'saveButtonText' | 'onSaveSuccess' | 'onSaveError'> {
  currentStep: number
  keyboardOffset: Animated.Value
  onFocusBusinessName?: () => void
  onComponentSaveSuccess?: (componentName: string) => void
  onComponentSaveError?: (componentName: string, error: unknown) => void
  componentSaveConfig?: { buttonTexts?: Partial<Record<StepKey, string>> }
  /** Any other than "routeNode" shows the older description step. */
  adapterMode?: string
  /** The short form: premise, photo and revenue stand on the first step. */
  hideSimplifiedFields?: boolean
}

export function StepContentRenderer({
  currentStep,
  keyboardOffset,
  onFocusBusinessName,
  onComponentSaveSuccess,
  onComponentSaveError,
  componentSaveConfig,
  adapterMode = 'routeNode',
  hideSimplifiedFields,
  ...contact
}: StepContentProps) {
  const { saveBusinessInfo, onDataChange, backgroundGradient } = contact
  const propsOf = (step: StepKey) => ({
    saveBusinessInfo,
    onDataChange,
    backgroundGradient,
    saveButtonText: componentSaveConfig?.buttonTexts?.[step] || 'Save & Continue',
    onSaveSuccess: () => onComponentSaveSuccess?.(COMPONENT_NAME_MAP[step]),
    onSaveError: (error: unknown) => onComponentSaveError?.(COMPONENT_NAME_MAP[step], error),
  })

  switch (currentStep) {
    case STEP_CONFIG.BASIC_INFO:
      return (
        <BasicInformationEnhanced
          {...propsOf('basic')}
          onFocusName={onFocusBusinessName}
          hideSimplifiedFields={hideSimplifiedFields}
        />
      )
    case STEP_CONFIG.CONTACT_DETAIL:
      return (
        <AnimatedFormContainer keyboardOffset={keyboardOffset}>
          <ContactInformationEnhanced {...contact} {...propsOf('contact')} />
        </AnimatedFormContainer>
      )
    case STEP_CONFIG.DESCRIPTION_INFO:
      return <DescriptionInformationEnhanced {...propsOf('description')} isLegacy={adapterMode !== 'routeNode'} />
    default:
      return null
  }
}

/** The error card with the information icon in front. */
export function BusinessInformationErrorCard({ iconColor, ...card }: ErrorCardProps & { iconColor?: string }) {
  const { colors } = useTheme()
  const icon = <SvgIcon name="infoCircle16" size={px(16)} color={iconColor ?? colors.colorPrimary} />
  return (
    <ErrorCard leadingIconPosition="left" leadingIconAlign="center" {...card} leadingIcon={card.leadingIcon ?? icon} />
  )
}

interface ContentProps extends StepContentProps {
  stepsComponent?: ReactNode
  businessInformationErrors?: string
  scrollRef?: Ref<ScrollViewInstance>
  /** Takes the place of each field. */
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
  const contentContainerStyle = { flexGrow: 1, paddingHorizontal: spacing.spacingX8, paddingBottom: 100 }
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
  /** A page that raises the limit has its buttons in its content. */
  isAddCredit?: boolean
  /** Makes an earlier step the last. */
  forceSubmit?: boolean
  disabled?: boolean
  isSubmitting?: boolean
  onNext: () => void
  onSubmit: () => void
}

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
