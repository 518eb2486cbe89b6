import { nativeHost } from 'app/bridge/native'
import { consumePendingBusinessLoanExitUrlOnAppStart } from 'app/pages/businessLoan/result/exitLink'
import { keepUpToDate } from 'app/platform/updates'
import { Contained, isIOS } from 'design-kit'
import { useEffect } from 'react'
import MainStack, { type StartParams } from './MainStack'

void keepUpToDate(() => {
  nativeHost().dismissVeltoCashLoading()
  if (isIOS()) nativeHost().showHud(false)
})

/** The root view: the host starts it with the name of a page and that page's parameters. */
export default function App(params: StartParams) {
  const { pageName } = params
  useEffect(() => consumePendingBusinessLoanExitUrlOnAppStart(pageName), [pageName])
  return (
    // Screens and dialogs catch their own errors. Without the stack there is no way back, so the host closes the layer.
    // `RNBridge.exit` would take the container beneath for the one that closes.
    <Contained onFailure={() => nativeHost().exit()}>
      <MainStack {...params} />
    </Contained>
  )
}
