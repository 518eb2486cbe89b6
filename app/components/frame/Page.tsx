import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { PageContainer, type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface PageProps extends PageContainerProps {
  title?: string
  /** Called instead of leaving the screen. */
  onBack?: () => void
  navRight?: ReactNode
  navStyle?: ViewStyle
  /** Stays under the content. */
  foot?: ReactNode
  footStyle?: StyleProp<ViewStyle>
}

/**
 * The kit's `PageContainer` with a working back button, a status bar that fits the theme, and room for the system's bars.
 * `statusBar` and `navigatorBar` override these settings.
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
