import { Page } from 'app/components'
import { useNavigationBar } from 'app/utils'
import { type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { useStatusBar } from '../useStatusBar'

interface RewardsPageProps extends Omit<PageContainerProps, 'navigatorBar' | 'statusBar'> {
  title?: string
  navRight?: ReactNode
  /** The bar has the page's grey; otherwise it is white. */
  hasGreyBar?: boolean
}

/** The frame of the plain pages: a bar with a back button, and a grey page that leaves room for the system's bars. */
export function RewardsPage({ title, navRight, hasGreyBar, style, ...page }: RewardsPageProps) {
  const { colors } = useTheme()
  const statusBar = useStatusBar()
  const { navigationBarHeight } = useNavigationBar()
  const grey = { backgroundColor: colors.colorBackgroundGray }
  return (
    <Page
      {...page}
      statusBar={statusBar}
      title={title}
      navRight={navRight}
      navStyle={hasGreyBar ? grey : {}}
      style={[grey, { paddingBottom: navigationBarHeight }, style]}
    />
  )
}
