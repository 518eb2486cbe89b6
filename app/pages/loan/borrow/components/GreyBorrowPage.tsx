/*
 * Wraps the shared page with a white status bar and a grey content area from the theme.
 */
import { Page } from 'app/components'
import { type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface GreyBorrowPageProps extends PageContainerProps {
  title: string
  onBack?: () => void
  foot?: ReactNode
}

/** A grey page for white cards. */
export function GreyBorrowPage({ title, onBack, foot, ...props }: GreyBorrowPageProps) {
  const { colors } = useTheme()
  // The remaining props are spread last, so a `contentStyle` among them replaces the grey one
  // instead of merging.
  return (
    <Page
      statusBar={{ backgroundColor: colors.white }}
      title={title}
      onBack={onBack}
      contentStyle={{ backgroundColor: colors.colorBackgroundGray }}
      foot={foot}
      {...props}
    />
  )
}
