/*
 * Wraps the app's page so that the security screens share one look. A single background colour is
 * applied to the body, status bar, navigation bar and foot. Props not named here are spread last,
 * so a caller can override the defaults, such as scrolling or `scrollProps`.
 */
import { Page } from 'app/components'
import { usePageContainer } from 'app/utils'
import { type ColorToken, type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

type SecurityPageProps = PageContainerProps & {
  title?: string
  /** Leaves the screen by default. */
  onBack?: () => void
  ground?: ColorToken
  /** Fixed below the content. */
  foot?: ReactNode
}

/** The frame of this feature's screens. Grey and scrolling by default. */
export function SecurityPage({ title, onBack, ground, foot, navigatorBar, ...page }: SecurityPageProps) {
  const { colors } = useTheme()
  // Added to the bottom padding of the scrolled content only when there is no `foot`; with a foot,
  // the content gets just `px(16)`.
  const { fixedButtonBottom = 0 } = usePageContainer()
  const surface = { backgroundColor: colors[ground ?? 'colorBackgroundGray'] }
  return (
    <Page
      useScroll
      style={surface}
      statusBar={{ ...surface, translucent: false }}
      title={title}
      onBack={onBack}
      navStyle={surface}
      navigatorBar={navigatorBar}
      foot={foot}
      footStyle={surface}
      scrollProps={{ contentContainerStyle: { paddingBottom: px(16) + (foot ? 0 : fixedButtonBottom) } }}
      {...page}
    />
  )
}
