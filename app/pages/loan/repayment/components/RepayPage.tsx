import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { usePageContainer } from 'app/utils'
import { Box, PageContainer, type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface RepayPageProps extends Pick<PageContainerProps, 'avoidsKeyboard' | 'loadingMask' | 'linearGradient'> {
  title: string
  /** Pops the screen unless given. */
  onBack?: () => void
  /** What the page waits for: it gives the loader, and the failure view. */
  load?: { isLoading: boolean; hasFailed?: boolean; reload: () => unknown }
  /** Stays under the content. */
  footer?: ReactNode
  /** Off for a page that holds a list. */
  scrolls?: boolean
  /** The bar has the colour of the page. */
  hasGreyBar?: boolean
  navRight?: ReactNode
  children?: ReactNode
}

/** The frame of the repayment screens: panels on grey. */
export function RepayPage(props: RepayPageProps) {
  const { title, onBack, load, footer, scrolls = true, hasGreyBar, navRight, children, ...frame } = props
  const navigation = useNavigation<Navigation>()
  const { colors, barStyle } = useTheme()
  const { getNavigatorBarStyle, footStyle, fixedButtonBottom = 0 } = usePageContainer()
  const ground = { backgroundColor: colors.colorBackgroundGray }
  const content = load?.hasFailed ? <LoadFailed onRetry={load.reload} /> : children
  return (
    <PageContainer
      {...frame}
      useScroll={scrolls}
      loading={load?.isLoading}
      statusBar={{ barStyle }}
      navigatorBar={{
        title,
        navRight,
        onBack: onBack ?? (() => RNBridge.pop(navigation)),
        style: getNavigatorBarStyle(hasGreyBar ? ground : undefined),
      }}
      navigatorBottom={footer ? { style: footStyle, render: () => footer } : undefined}
      contentStyle={!frame.linearGradient && ground}
    >
      {scrolls ? (
        <Box
          gap="spacingX6"
          paddingTop="spacingX6"
          style={{ paddingBottom: px(16) + (footer ? 0 : fixedButtonBottom) }}
        >
          {content}
        </Box>
      ) : (
        content
      )}
    </PageContainer>
  )
}
