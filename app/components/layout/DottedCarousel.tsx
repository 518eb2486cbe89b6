import { px, useTheme } from 'design-kit'
import { Children, type ReactNode } from 'react'
import { PagingView } from './PagingView'

interface DottedCarouselProps {
  children: ReactNode
  /** How far the dots lie above the lower edge, in design units. */
  dotsAt: number
  /** A single page has its dot too. */
  showsSingleDot?: boolean
}

/** Cards that the user turns, with pale dots over their foot. */
export function DottedCarousel({ children, dotsAt, showsSingleDot }: DottedCarouselProps) {
  const { colors } = useTheme()
  return (
    <PagingView
      showsPagination={!!showsSingleDot || Children.count(children) > 1}
      paginationStyle={{ bottom: px(dotsAt) }}
      dotStyle={{ backgroundColor: colors.colorPrimarySecondary }}
    >
      {children}
    </PagingView>
  )
}
