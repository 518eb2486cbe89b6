import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { PageContainer, type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface AgentPageProps extends Pick<PageContainerProps, 'children' | 'loading' | 'avoidsKeyboard'> {
  title?: string
  onBack?: () => void
  navRight?: ReactNode
  /** Stays between the bar and the content. */
  notice?: ReactNode
  /** Stays under the content. */
  foot?: ReactNode
  /** The content fills the page and scrolls by itself. Otherwise it is a column of cards. */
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
  const navigation = useNavigation<Navigation>()
  const { colors } = useTheme()
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  const ground = { backgroundColor: isWhite ? colors.white : colors.colorBackgroundGray }
  return (
    <PageContainer
      {...rest}
      style={ground}
      statusBar={{ barStyle: 'dark-content', translucent: false }}
      navigatorBar={{
        title,
        navRight,
        onBack: onBack ?? (() => RNBridge.pop(navigation)),
        style: getNavigatorBarStyle(ground),
      }}
      navigatorNotification={{ render: () => notice }}
      navigatorBottom={foot ? { style: [footStyle, ground], render: () => foot } : undefined}
      useScroll={!isFixed}
      scrollProps={{ refreshControl, contentContainerStyle: { gap: px(12), paddingTop: px(4), paddingBottom: px(16) } }}
    />
  )
}
