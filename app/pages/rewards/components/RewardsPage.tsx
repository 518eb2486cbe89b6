import RNBridge, { type Navigation } from 'app/bridge'
import { useNavigationBar, usePageContainer } from 'app/utils'
import { PageContainer, type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { useStatusBar } from '../useStatusBar'

interface RewardsPageProps extends Omit<PageContainerProps, 'navigatorBar' | 'statusBar'> {
  navigation: Navigation
  title?: string
  navRight?: ReactNode
  /** The bar has the page's grey; otherwise it is white. */
  hasGreyBar?: boolean
}

/** The frame of the plain pages: a bar with the way back, over a grey page that keeps clear of the system's bars. */
export function RewardsPage({ navigation, title, navRight, hasGreyBar, style, ...page }: RewardsPageProps) {
  const { colors } = useTheme()
  const statusBar = useStatusBar()
  const { getNavigatorBarStyle } = usePageContainer()
  const { navigationBarHeight } = useNavigationBar()
  const grey = { backgroundColor: colors.colorBackgroundGray }
  return (
    <PageContainer
      {...page}
      statusBar={statusBar}
      navigatorBar={{
        title,
        navRight,
        onBack: () => RNBridge.pop(navigation),
        style: getNavigatorBarStyle(hasGreyBar ? grey : {}),
      }}
      style={[grey, { paddingBottom: navigationBarHeight }, style]}
    />
  )
}
