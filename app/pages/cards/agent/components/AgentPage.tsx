import { Page } from 'app/components'
import { type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface AgentPageProps extends Pick<PageContainerProps, 'children' | 'loading' | 'avoidsKeyboard'> {
  title?: string
  onBack?: () => void
  navRight?: ReactNode
  /** Fixed between the bar and the content. */
  notice?: ReactNode
  /** Fixed below the content. */
  foot?: ReactNode
  /** The content fills the page and scrolls itself. Otherwise it is a column of cards. */
  isFixed?: boolean
  isWhite?: boolean
  refreshControl?: NonNullable<PageContainerProps['scrollProps']>['refreshControl']
}

/** The frame of all screens of the store. */
export function AgentPage({
  title,
  onBack,
  navRight,
  notice,
  foot,
  isFixed,
  isWhite,
  refreshControl,
  ...rest
}: AgentPageProps) {
  const { colors } = useTheme()
  const ground = { backgroundColor: isWhite ? colors.white : colors.colorBackgroundGray }
  return (
    <Page
      {...rest}
      style={ground}
      statusBar={{ barStyle: 'dark-content', translucent: false }}
      title={title}
      navRight={navRight}
      onBack={onBack}
      navStyle={ground}
      navigatorNotification={{ render: () => notice }}
      foot={foot}
      footStyle={ground}
      useScroll={!isFixed}
      scrollProps={{ refreshControl, contentContainerStyle: { gap: px(12), paddingTop: px(4), paddingBottom: px(16) } }}
    />
  )
}
