import RNBridge, { type Navigation } from 'app/bridge'
import { SavingsStatusBar } from 'app/components/savings'
import { usePageContainer } from 'app/utils'
import { Box, Button, type ButtonProps, PageContainer } from 'design-kit'
import type { ReactNode } from 'react'

interface FormPageProps {
  navigation: Navigation
  title: string
  /** Blocks the page. */
  loading?: boolean
  button: ButtonProps
  /** Stays in sight with the button. */
  overButton?: ReactNode
  children: ReactNode
}

/** A form over its one button, both clear of the keyboard. */
export function FormPage({ navigation, title, loading, button, overButton, children }: FormPageProps) {
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  return (
    <PageContainer
      useScroll
      avoidsKeyboard
      loading={loading}
      navigatorBar={{ title, onBack: () => RNBridge.pop(navigation), style: getNavigatorBarStyle() }}
      navigatorBottom={{
        style: footStyle,
        render: () => (
          <>
            {overButton}
            <Button block {...button} />
          </>
        ),
      }}
    >
      <SavingsStatusBar />
      <Box gap="spacingX8" paddingVertical="spacingX6">
        {children}
      </Box>
    </PageContainer>
  )
}
