import { Page } from 'app/components'
import { SavingsStatusBar } from 'app/components/savings'
import { Box, Button, type ButtonProps } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import type { ScrollViewInstance } from 'react-native'

interface FormPageProps {
  /** The `scrollRef` of `useFormScroll`. */
  scrollRef?: Ref<ScrollViewInstance>
  title: string
  /** Blocks the page. */
  loading?: boolean
  button: ButtonProps
  /** Fixed above the button. */
  overButton?: ReactNode
  children: ReactNode
}

/** A form with one button at the foot. Both move up for the keyboard. */
export function FormPage({ scrollRef, title, loading, button, overButton, children }: FormPageProps) {
  return (
    <Page
      useScroll
      scrollProps={{ ref: scrollRef }}
      avoidsKeyboard
      title={title}
      loading={loading}
      foot={
        <>
          {overButton}
          <Button block {...button} />
        </>
      }
    >
      <SavingsStatusBar />
      <Box gap="spacingX8" paddingVertical="spacingX6">
        {children}
      </Box>
    </Page>
  )
}
