import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { PageContainer, type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface PlainPageProps extends PageContainerProps {
  title: string
  navigation: Navigation
  onBack?: () => void
  foot?: ReactNode
}

/** A grey page for white cards. */
export function PlainPage({ title, navigation, onBack, foot, ...props }: PlainPageProps) {
  const { barStyle, colors } = useTheme()
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  return (
    <PageContainer
      statusBar={{ barStyle, backgroundColor: colors.white }}
      navigatorBar={{ title, onBack: onBack ?? (() => RNBridge.pop(navigation)), style: getNavigatorBarStyle() }}
      contentStyle={{ backgroundColor: colors.colorBackgroundGray }}
      navigatorBottom={foot ? { style: footStyle, render: () => foot } : undefined}
      {...props}
    />
  )
}
