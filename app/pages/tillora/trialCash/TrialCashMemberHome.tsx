/*
 * Puts the coins and balance above the tasks, with a floating ball that scrolls to the tasks. The
 * layout of the task box supplies the scroll position, kept in refs because a change to it needs
 * no render.
 */
import { TrialGiftPicture } from 'app/assets/trialCash/pictures'
import { License } from 'app/components/savings'
import { Box, px } from 'design-kit'
import { useRef } from 'react'
import { type LayoutChangeEvent, type ScrollViewInstance, useWindowDimensions } from 'react-native'
import { DraggableBall } from './components/DraggableBall'
import { TrialCashClaimBlock } from './components/TrialCashClaimBlock'
import { TrialCashFrame } from './components/TrialCashFrame'
import { TrialCashTaskList } from './components/TrialCashTaskList'
import type { ExperienceHomeData } from './service'

/** Coins, balance and tasks of a member who holds trial cash. With `showPart` it opens at the tasks. */
export function TrialCashMemberHome({ data, showPart }: { data: ExperienceHomeData; showPart?: unknown }) {
  const { height } = useWindowDimensions()
  const scroll = useRef<ScrollViewInstance>(null)
  const tasksAt = useRef(0)
  // Read from the prop on the first render only; the first touch ends it.
  const wantsTasks = useRef(!!showPart)

  const scrollToPart = () => scroll.current?.scrollTo({ y: tasksAt.current })

  // The page is long enough to scroll there only once the tasks have come.
  function placeTasks({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Stored even when the page does not scroll now, since the ball and the claim block use it
    // later.
    tasksAt.current = layout.y
    if (wantsTasks.current) scrollToPart()
  }
  // Without this, a later layout of the tasks would pull the page away from where the member has
  // scrolled.
  const leaveToMember = () => {
    wantsTasks.current = false
  }

  return (
    <Box flex={1} onTouchStart={leaveToMember}>
      <TrialCashFrame ref={scroll}>
        <TrialCashClaimBlock data={data} scrollToPart={scrollToPart} />
        <Box paddingTop="spacingX12" onLayout={placeTasks}>
          <TrialCashTaskList />
        </Box>
        <License />
      </TrialCashFrame>
      <DraggableBall
        accessibilityLabel="Show tasks"
        size={px(44)}
        top={px(100)}
        bottom={height - px(40)}
        handlePress={scrollToPart}
        child={<TrialGiftPicture size={36} />}
      />
    </Box>
  )
}
