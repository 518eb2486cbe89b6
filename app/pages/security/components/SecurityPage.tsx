import { Page } from 'app/components'
import { usePageContainer } from 'app/utils'
import { type ColorToken, type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

type SecurityPageProps = PageContainerProps & {
  title?: string
  /** In the place of leaving the screen. */
  onBack?: () => void
  ground?: ColorToken
  /** Stays under the content. */
  foot?: ReactNode
}

/** The frame of this feature's screens: grey and scrolling, unless told otherwise. */
export function SecurityPage({ title, onBack, ground, foot, navigatorBar, ...page }: SecurityPageProps) {
  const { colors } = useTheme()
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
