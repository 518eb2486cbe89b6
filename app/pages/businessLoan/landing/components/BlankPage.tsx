import RNBridge, { type Navigation } from 'app/bridge'
import { lightTheme } from 'app/themes'
import { Box, Loading, PageContainer } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import { NavigationBar } from '../../shared/components'

/** Shows while it is not yet known which landing comes. It is white in both themes. */
export const BlankPage = ({ children }: { children?: ReactNode }) => (
  <PageContainer
    statusBar={{ barStyle: 'dark-content', backgroundColor: 'transparent' }}
    contentStyle={{ backgroundColor: '#FFFFFF' }}
  >
    {children || <Box flex={1} />}
  </PageContainer>
)

/** A wait of this many ms shows nothing. */
const QUICK = 1000

/** For a wait without the host's loader: a long one gets a loader, and a bar to leave by. */
export function WaitingPage({ navigation }: { navigation: Navigation }) {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), QUICK)
    return () => clearTimeout(timer)
  }, [])

  if (!isLong) return <BlankPage />
  return (
    <BlankPage>
      <NavigationBar
        title="Business Loan"
        theme={lightTheme}
        showCustomerService={false}
        showRecord={false}
        onBack={() => RNBridge.pop(navigation)}
      />
      <Box flex={1} alignItems="center" justifyContent="center">
        <Loading />
      </Box>
    </BlankPage>
  )
}
