import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { PageContainer, type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface PageProps extends PageContainerProps {
  title?: string
  /** In the place of leaving the screen. */
  onBack?: () => void
  navRight?: ReactNode
  navStyle?: ViewStyle
  /** Stays under the content. */
  foot?: ReactNode
  footStyle?: StyleProp<ViewStyle>
}

/**
 * The kit's frame as a screen needs it: with the way back, a status bar that suits the theme, and room for the system's
 * bars. `statusBar` and `navigatorBar` are laid over that.
 */
export function Page(props: PageProps) {
  const { title, onBack, navRight, navStyle, foot, footStyle, statusBar, navigatorBar, ...container } = props
  const navigation = useNavigation<Navigation>()
  const { barStyle } = useTheme()
  const room = usePageContainer()
  return (
    <PageContainer
      statusBar={{ barStyle, ...statusBar }}
      navigatorBar={{
        title,
        navRight,
        onBack: onBack ?? (() => RNBridge.pop(navigation)),
        style: room.getNavigatorBarStyle(navStyle),
        ...navigatorBar,
      }}
      navigatorBottom={foot ? { style: [room.footStyle, footStyle], render: () => foot } : undefined}
      {...container}
    />
  )
}
