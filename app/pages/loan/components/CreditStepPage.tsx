/*
 * Wraps a step's content in a page with a title, a text and a "Next" button, and reports to the
 * credit route. On mounting it confirms 'ENTER'; the button confirms 'NEXT' and only then moves
 * on. The title bar's back button and the registered back handler both end in `creditRouteExit`.
 * The step itself decides through `isDone` when the button may be pressed.
 */
import type { Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { isFastClick, usePageContainer } from 'app/utils'
import { Button, PageContainer, Text } from 'design-kit'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { useVeltoCashPrimaryColor } from '../brand'
import { useCreditRoute } from '../credit/route'

interface CreditStepPageProps {
  navigation: Navigation
  /** The step's own route name. */
  name: string
  title: string
  text: string
  /** Whether the user has done what the step asks for. */
  isDone?: boolean
  children: ReactNode
}

/** The frame of a step in a credit application: tells the back-end how the user gets on, and moves on or back. */
export function CreditStepPage({ navigation, name, title, text, isDone = true, children }: CreditStepPageProps) {
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  const { primaryButtonStyle, disabledButtonStyle, secondaryTextStyle } = useVeltoCashPrimaryColor()
  const { pageTitle, creditRouteConfirm, creditRouteNext, creditRouteExit } = useCreditRoute(navigation)
  const [isMoving, setIsMoving] = useState(false)

  // The result is not awaited: the page is shown without waiting for the confirmation.
  const enter = useEffectEvent(() => void creditRouteConfirm('ENTER'))
  // The back handler is registered only once, yet through this it runs the `creditRouteExit` of
  // the latest render.
  const leave = useEffectEvent(creditRouteExit)
  useEffect(() => {
    enter()
    // What `registerBackHandler` returns becomes the effect's cleanup, which runs when the page
    // unmounts.
    return registerBackHandler(navigation, () => leave())
  }, [])

  const moveOn = async () => {
    // Must come before the state changes, so that a dropped tap leaves the button as it is.
    if (isFastClick()) return
    setIsMoving(true)
    // Awaited so that 'NEXT' has been confirmed before the route leaves this step.
    await creditRouteConfirm('NEXT')
    creditRouteNext(name)
    setIsMoving(false)
  }

  return (
    <PageContainer
      useScroll
      statusBar={{ barStyle: 'dark-content', backgroundColor: 'transparent' }}
      navigatorBar={{ title: pageTitle || title, onBack: creditRouteExit, style: getNavigatorBarStyle() }}
      navigatorBottom={{
        style: footStyle,
        render: () => (
          <Button
            block
            title="Next"
            loading={isMoving}
            disabled={!isDone}
            style={isDone ? primaryButtonStyle : disabledButtonStyle}
            textStyle={!isDone && secondaryTextStyle}
            onPress={moveOn}
          />
        ),
      }}
    >
      <Text variant="fontT6" fontWeight="500" color="colorTextMain" marginTop="spacingX6">
        {title}
      </Text>
      <Text variant="fontT3" color="colorTextNormal" marginTop="spacingX2" marginBottom="spacingX8">
        {text}
      </Text>
      {children}
    </PageContainer>
  )
}
