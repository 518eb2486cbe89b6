import { keepBackButtonInContainer } from 'app/bridge/back'
import { noteMember } from 'app/bridge/memberChange'
import { consumePendingBusinessLoanExitUrlOnAppStart } from 'app/pages/businessLoan/result/exitLink'
import { keepUpToDate } from 'app/platform/updates'
import { useEffect, useLayoutEffect, useState } from 'react'
import MainStack, { type StartParams } from './MainStack'

void keepUpToDate()

/** The root view: the host starts it with the name of a page and that page's parameters. */
export default function App(params: StartParams) {
  const { pageName } = params
  useState(noteMember)
  useLayoutEffect(keepBackButtonInContainer, [])
  useEffect(() => consumePendingBusinessLoanExitUrlOnAppStart(pageName), [pageName])
  return <MainStack {...params} />
}
