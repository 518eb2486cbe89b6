/*
 * Lays out the success page of a saved plan: a fixed success header, the message, two optional
 * texts, the rows and one button. It makes no request and reads no route parameters; the caller
 * prepares the texts and rows from the saved plan.
 */
import type { Navigation } from 'app/bridge'
import { Box, Text } from 'design-kit'
import type { ReactNode } from 'react'
import type { ResultRow } from '../result/model'
import { ResultButtons, ResultHeader, ResultRows } from '../result/parts'
import { SavingsPage } from '../SavingsPage'

interface PlanResultPageProps {
  navigation: Navigation
  title?: string
  /** Under "Successful". */
  message: string
  /** On a line of its own, in the primary colour. */
  highlight?: string
  /** In a light box above the rows. */
  notice?: string
  rows: ResultRow[]
  /**
   * Called by the "Complete" button alone. The page does not navigate by itself, so leaving it is
   * up to this function.
   */
  onComplete: () => void
  /** Under the rows. */
  children?: ReactNode
}

/** The result page after a plan was saved. */
export function PlanResultPage(props: PlanResultPageProps) {
  const { navigation, title, message, highlight, notice, rows, onComplete, children } = props
  // The `!!` before the optional texts turns an empty string into false, so it draws no empty box
  // and no bare string outside a `Text`, which React Native does not allow.
  return (
    <SavingsPage
      isWhite
      navigation={navigation}
      title={title}
      bottomView={<ResultButtons buttons={[{ text: 'Complete', type: 1, onAction: onComplete }]} />}
    >
      <ResultHeader model={{ header_image: 'success', header_desc: 'Successful' }} />
      <Box gap="spacingX4" marginBottom="spacingX12">
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {message}
        </Text>
        {!!highlight && (
          <Text variant="fontT4_M" color="colorPrimary" textAlign="center">
            {highlight}
          </Text>
        )}
        {!!notice && (
          <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" padding="spacingX6">
            <Text variant="fontT2" color="colorPrimary" textAlign="center">
              {notice}
            </Text>
          </Box>
        )}
      </Box>
      <ResultRows rows={rows} />
      {children}
    </SavingsPage>
  )
}
