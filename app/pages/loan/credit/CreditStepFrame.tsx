import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Page } from 'app/components'
import { Box, Text, useTheme } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { LoanButton } from '../components/LoanButton'
import { CreditStepsGate } from './CreditSteps'

interface CreditStepFrameProps {
  navigation: Navigation
  /** The heading below the steps bar, and the line below it. */
  title?: string
  text?: string
  buttonTitle?: string
  /** Whether the step is complete. */
  isDone?: boolean
  /** Rendered above the button: a `DataSafeView`, for example. */
  footNote?: ReactNode
  isGrey?: boolean
  /** Set this to false for a page that is opened outside a route. */
  hasSteps?: boolean
  /** The `scrollRef` of `useFormScroll`. */
  scrollRef?: Ref<ScrollViewInstance>
  /** Blocks the page with the kit's loader. */
  loading?: boolean
  children: ReactNode
  barTitle: string
  isBusy?: boolean
  /** If undefined, the page has no button. */
  onPress?: () => void
  /** Called by the bar's arrow and the system's back button. */
  onBack: () => void
}

/** The frame of all steps of a credit application. */
export function CreditStepFrame(props: CreditStepFrameProps) {
  const { navigation, barTitle, title, text, buttonTitle = 'Next', isDone = true, isBusy, onPress, onBack } = props
  const { colors } = useTheme()
  const ground = props.isGrey ? { backgroundColor: colors.colorBackgroundGray } : undefined
  useBackHandler(navigation, onBack)

  const foot = (
    <>
      {props.footNote}
      <LoanButton title={buttonTitle} loading={!!isBusy} disabled={!isDone} onPress={onPress} />
    </>
  )
  return (
    <Page
      useScroll
      avoidsKeyboard
      scrollProps={{ ref: props.scrollRef }}
      loading={props.loading}
      style={ground}
      statusBar={{ backgroundColor: 'transparent' }}
      title={barTitle}
      onBack={onBack}
      navStyle={ground}
      foot={onPress && foot}
    >
      {props.hasSteps !== false && <CreditStepsGate />}
      {!!title && (
        <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain" marginTop="spacingX6">
          {title}
        </Text>
      )}
      {!!text && (
        <Text variant="fontT3" color="colorTextNormal" marginTop="spacingX2">
          {text}
        </Text>
      )}
      <Box paddingVertical="spacingX8">{props.children}</Box>
    </Page>
  )
}
