import { GiftPicture } from 'app/assets/trialCash/pictures'
import { useOnPageResume } from 'app/bridge'
import { License } from 'app/components/savings'
import { dataOf } from 'app/request'
import { Box, px } from 'design-kit'
import { useRef, useState } from 'react'
import { type LayoutChangeEvent, type ScrollViewInstance, useWindowDimensions } from 'react-native'
import { DraggableBall } from './components/DraggableBall'
import { TrialCashClaimBlock } from './components/TrialCashClaimBlock'
import { TrialCashFrame } from './components/TrialCashFrame'
import { TrialCashTaskList } from './components/TrialCashTaskList'
import { type ExperienceHomeData, getExperienceHome } from './service'

/** Coins, balance and tasks of a member who holds trial cash. With `showPart` it opens at the tasks. */
export function TrialCashMemberHome({ data, showPart }: { data: ExperienceHomeData; showPart?: unknown }) {
  const { height } = useWindowDimensions()
  const scroll = useRef<ScrollViewInstance>(null)
  const tasksAt = useRef(0)
  const wantsTasks = useRef(!!showPart)
  const [home, setHome] = useState({ data, reading: 0 })

  // A task that was done meanwhile has won a coin.
  useOnPageResume(async () => {
    const fresh = dataOf(await getExperienceHome())
    setHome(({ reading }) => ({ data: fresh, reading: reading + 1 }))
  })

  const scrollToPart = () => scroll.current?.scrollTo({ y: tasksAt.current })

  // The page is long enough to scroll there only once the tasks have come.
  function placeTasks({ nativeEvent: { layout } }: LayoutChangeEvent) {
    tasksAt.current = layout.y
    if (wantsTasks.current) scrollToPart()
  }
  const leaveToMember = () => {
    wantsTasks.current = false
  }

  return (
    <Box flex={1} onTouchStart={leaveToMember}>
      <TrialCashFrame ref={scroll}>
        <TrialCashClaimBlock key={home.reading} data={home.data} scrollToPart={scrollToPart} />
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
        child={<GiftPicture size={36} />}
      />
    </Box>
  )
}
