import RNBridge from 'app/bridge'
import { keepBackButtonInContainer } from 'app/bridge/back'
import { consumePendingBusinessLoanExitUrlOnAppStart } from 'app/pages/businessLoan/result/exitLink'
import { keepUpToDate } from 'app/platform/updates'
import { Contained } from 'design-kit'
import { useEffect, useLayoutEffect } from 'react'
import MainStack, { type StartParams } from './MainStack'

void keepUpToDate()

/** The root view: the host starts it with the name of a page and that page's parameters. */
export default function App(params: StartParams) {
  const { pageName } = params
  useLayoutEffect(keepBackButtonInContainer, [])
  useEffect(() => consumePendingBusinessLoanExitUrlOnAppStart(pageName), [pageName])
  return (
    // Screens and dialogs catch their own errors. Without the stack there is no way back, so the host closes the layer.
    <Contained onFailure={RNBridge.exit}>
      <MainStack {...params} />
    </Contained>
  )
}
