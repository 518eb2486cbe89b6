import type { Load } from 'app/request'
import { useTheme } from 'design-kit'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { LoadFailed } from '../states/EmptyView'
import { VXNormalPage } from '../vx'
import { SavingsStatusBar } from './SavingsStatusBar'

export type PageLoad = Pick<Load<unknown>, 'isLoading' | 'hasFailed'> & { reload: () => unknown }

interface SavingsPageProps extends ComponentProps<typeof VXNormalPage> {
  /** A load that the page depends on: until it has data, its loader or failure view replaces content and foot. */
  load?: PageLoad
  /** Mounts the content invisibly behind the loader, so that its own loads start at once. */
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
