import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isFastClick, usePageContainer } from 'app/utils'
import { PageContainer, type PageContainerProps, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { backToLoanHome } from '../../loanHome'

interface PlainPageProps extends Pick<PageContainerProps, 'children' | 'loading' | 'loadingMask' | 'avoidsKeyboard'> {
  title?: string
  /** The page's colour; white unless given. */
  ground?: string
  /** For a dark page in the light theme. */
  isDark?: boolean
  /** Stays under the content. */
  foot?: ReactNode
  onBack: () => void
}

/** A scrolling page around a credit application that is no step of its route. */
export function PlainPage({ title, ground, isDark, foot, onBack, ...page }: PlainPageProps) {
  const { theme } = useTheme()
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  const style = ground ? { backgroundColor: ground } : undefined
  return (
    <PageContainer
      {...page}
      useScroll
      style={style}
      scrollProps={{ contentContainerStyle: { flexGrow: 1 }, showsVerticalScrollIndicator: false }}
      statusBar={{
        barStyle: isDark || theme === 'dark' ? 'light-content' : 'dark-content',
        backgroundColor: 'transparent',
      }}
      navigatorBar={{ title, onBack, ...(isDark && { backIcon: 'light' }), style: getNavigatorBarStyle(style) }}
      navigatorBottom={foot ? { style: footStyle, render: () => foot } : undefined}
    />
  )
}

/** For the pages at an application's end: the steps beneath are done with, so every way back leads to the loan home. */
export function useWayToLoanHome(navigation: Navigation) {
  const leave = () => {
    if (!isFastClick()) void backToLoanHome(navigation)
  }
  useBackHandler(navigation, leave)
  return leave
}
