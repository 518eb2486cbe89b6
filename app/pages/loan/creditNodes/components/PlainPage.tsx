import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Page } from 'app/components'
import { isFastClick } from 'app/utils'
import type { PageContainerProps } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { backToLoanHome } from '../../credit/loanHome'

type Passed = 'children' | 'loading' | 'loadingMask' | 'avoidsKeyboard' | 'linearGradient' | 'useScroll'

interface PlainPageProps extends Pick<PageContainerProps, Passed> {
  title?: string
  /** The page's colour; white unless given. */
  ground?: string
  /** For a dark page in the light theme. */
  isDark?: boolean
  /** Fixed below the content. */
  foot?: ReactNode
  /** The foot's colour; white unless given. */
  footGround?: string
  navRight?: ReactNode
  /** The `scrollRef` of `useFormScroll`. */
  scrollRef?: Ref<ScrollViewInstance>
  onBack: () => void
}

/** A scrolling page of a credit application that is not a step of its route. */
export function PlainPage(props: PlainPageProps) {
  const { title, ground, isDark, foot, footGround, navRight, scrollRef, onBack, ...page } = props
  const style = ground ? { backgroundColor: ground } : undefined
  return (
    <Page
      useScroll
      {...page}
      style={style}
      scrollProps={{
        ref: scrollRef,
        contentContainerStyle: { flexGrow: 1 },
        showsVerticalScrollIndicator: false,
      }}
      statusBar={{ ...(isDark && { barStyle: 'light-content' }), backgroundColor: 'transparent' }}
      title={title}
      navRight={navRight}
      onBack={onBack}
      navStyle={style}
      navigatorBar={{ ...(isDark && { backIcon: 'light' }) }}
      foot={foot}
      footStyle={!!footGround && { backgroundColor: footGround }}
    />
  )
}

/** For the last pages of an application: the steps below are finished, so going back always opens the loan home. */
export function useWayToLoanHome(navigation: Navigation) {
  const leave = () => {
    if (!isFastClick()) void backToLoanHome(navigation)
  }
  useBackHandler(navigation, leave)
  return leave
}
