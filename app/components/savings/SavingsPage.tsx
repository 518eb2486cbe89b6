import type { Load } from 'app/request'
import { useTheme } from 'design-kit'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { LoadFailed } from '../states/EmptyView'
import { VXNormalPage } from '../vx'
import { SavingsStatusBar } from './SavingsStatusBar'

export type PageLoad = Pick<Load<unknown>, 'isLoading' | 'hasFailed'> & { reload: () => unknown }

interface SavingsPageProps extends ComponentProps<typeof VXNormalPage> {
  /** What the page cannot do without: its loader, or the failure view, stands in the place of content and foot. */
  load?: PageLoad
  /** The content is there behind the loader, unseen, so that what it reads for itself is asked for at once. */
  mountsEarly?: boolean
  /** The page is grey otherwise. */
  isWhite?: boolean
}

/** The compact frame with a status bar that suits the theme, and the states of the page's load. */
export function SavingsPage({ load, mountsEarly, isWhite, children, bottomView, ...page }: SavingsPageProps) {
  const { colors } = useTheme()
  const isReady = !load?.isLoading && !load?.hasFailed
  return (
    <>
      <SavingsStatusBar />
      <VXNormalPage
        bgColors={isWhite ? [colors.colorBackgroundWhite] : undefined}
        bottomBgColor={colors.colorBackgroundWhite}
        hudStatus={load?.isLoading ? 5 : 0}
        bottomView={isReady && bottomView}
        {...page}
      >
        {mountsEarly && !load?.hasFailed ? (
          <View style={!isReady && { display: 'none' }}>{children}</View>
        ) : (
          isReady && children
        )}
        {load?.hasFailed && <LoadFailed onRetry={load.reload} />}
      </VXNormalPage>
    </>
  )
}
