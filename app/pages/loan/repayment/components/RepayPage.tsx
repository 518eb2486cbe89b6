import { LoadFailed, Page } from 'app/components'
import { usePageContainer } from 'app/utils'
import { Box, type PageContainerProps, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

export interface RepayPageProps extends Pick<PageContainerProps, 'avoidsKeyboard' | 'loadingMask' | 'linearGradient'> {
  title: string
  /** Pops the screen by default. */
  onBack?: () => void
  /** The page's data: decides whether the loader or the failure view shows. */
  load?: { isLoading: boolean; hasFailed?: boolean; reload: () => unknown }
  /** Fixed below the content. */
  footer?: ReactNode
  /** False for a page that contains a list. */
  scrolls?: boolean
  /** The bar has the colour of the page. */
  hasGreyBar?: boolean
  navRight?: ReactNode
  children?: ReactNode
}

/** The frame of the repayment screens: panels on grey. */
export function RepayPage(props: RepayPageProps) {
  const { title, onBack, load, footer, scrolls = true, hasGreyBar, navRight, children, ...frame } = props
  const { colors } = useTheme()
  const { fixedButtonBottom = 0 } = usePageContainer()
  const ground = { backgroundColor: colors.colorBackgroundGray }
  const content = load?.hasFailed ? <LoadFailed onRetry={load.reload} /> : children
  return (
    <Page
      {...frame}
      useScroll={scrolls}
      loading={load?.isLoading}
      title={title}
      navRight={navRight}
      onBack={onBack}
      navStyle={hasGreyBar ? ground : undefined}
      foot={footer}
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
    </Page>
  )
}
