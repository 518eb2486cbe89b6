import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { PageContainer, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface SalaryPageProps {
  navigation: Navigation
  title: string
  navRight?: ReactNode
  loading?: boolean
  children: ReactNode
}

/** Cards on grey, 12 apart. */
export function SalaryPage({ navigation, title, navRight, loading, children }: SalaryPageProps) {
  const { colors, barStyle } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { getNavigatorBarStyle } = usePageContainer()
  const grey = { backgroundColor: colors.colorBackgroundGray }
  return (
    <PageContainer
      useScroll
      loading={loading}
      iosBottomSafeArea={false}
      style={grey}
      statusBar={{ ...grey, translucent: true, barStyle }}
      navigatorBar={{ title, navRight, onBack: () => RNBridge.pop(navigation), style: getNavigatorBarStyle(grey) }}
      scrollProps={{
        showsVerticalScrollIndicator: false,
        contentContainerStyle: { gap: px(12), paddingBottom: px(16) + bottom },
      }}
    >
      {children}
    </PageContainer>
  )
}
