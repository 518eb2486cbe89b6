import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { Box, type BoxProps, type ColorToken, PageContainer, type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

type SecurityPageProps = PageContainerProps & {
  navigation: Navigation
  title?: string
  /** In the place of leaving the screen. */
  onBack?: () => void
  ground?: ColorToken
  /** Stays under the content. */
  foot?: ReactNode
}

/** The frame of this feature's screens: grey and scrolling, unless told otherwise. */
export function SecurityPage({ navigation, title, onBack, ground, foot, navigatorBar, ...page }: SecurityPageProps) {
  const { colors, barStyle } = useTheme()
  const { getNavigatorBarStyle, footStyle, fixedButtonBottom = 0 } = usePageContainer()
  const surface = { backgroundColor: colors[ground ?? 'colorBackgroundGray'] }
  return (
    <PageContainer
      useScroll
      style={surface}
      statusBar={{ ...surface, translucent: false, barStyle }}
      navigatorBar={{
        title,
        onBack: onBack ?? (() => RNBridge.pop(navigation)),
        style: getNavigatorBarStyle(surface),
        ...navigatorBar,
      }}
      navigatorBottom={foot ? { style: [surface, footStyle], render: () => foot } : undefined}
      scrollProps={{ contentContainerStyle: { paddingBottom: px(16) + (foot ? 0 : fixedButtonBottom) } }}
      {...page}
    />
  )
}

export const Card = (props: BoxProps) => (
  <Box backgroundColor="colorBackgroundWhite" borderRadius="borderRadiusX6" padding="spacingX8" {...props} />
)
