/*
 * Gives a page the theme's grey content background below a white status bar.
 */
import { Page } from 'app/components'
import { type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface PlainPageProps extends PageContainerProps {
  title: string
  onBack?: () => void
  foot?: ReactNode
}

/** A grey page for white cards. */
export function PlainPage({ title, onBack, foot, ...props }: PlainPageProps) {
  // The colours are defaults: the later spread lets a `statusBar` or `contentStyle` from the
  // caller replace them.
  const { colors } = useTheme()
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
