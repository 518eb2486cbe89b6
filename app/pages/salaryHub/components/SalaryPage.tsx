/*
 * Wraps its children in a scrolling page with one grey behind content, navigation bar and status
 * bar.
 */
import { Page } from 'app/components'
import { px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface SalaryPageProps {
  title: string
  navRight?: ReactNode
  loading?: boolean
  children: ReactNode
}

/** Cards on grey, 12 apart. */
export function SalaryPage({ title, navRight, loading, children }: SalaryPageProps) {
  const { colors } = useTheme()
  // The page's own iOS bottom inset is switched off and added to the scroll padding instead, so
  // cards scroll through that area while the last one can still clear it: an inset of 34 gives
  // px(16) + 34.
  const { bottom } = useSafeAreaInsets()
  const grey = { backgroundColor: colors.colorBackgroundGray }
  return (
    <Page
      useScroll
      loading={loading}
      iosBottomSafeArea={false}
      style={grey}
      statusBar={{ ...grey, translucent: true }}
      title={title}
      navRight={navRight}
      navStyle={grey}
      scrollProps={{
        showsVerticalScrollIndicator: false,
        contentContainerStyle: { gap: px(12), paddingBottom: px(16) + bottom },
      }}
    >
      {children}
    </Page>
  )
}
