import RNBridge, { type Navigation } from 'app/bridge'
import { lightTheme } from 'app/themes'
import { Box, Loading, PageContainer } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import { NavigationBar } from '../../shared/components'

/** Shown until it is known which landing to open. White in both themes. */
export const BlankPage = ({ children }: { children?: ReactNode }) => (
  <PageContainer
    statusBar={{ barStyle: 'dark-content', backgroundColor: 'transparent' }}
    contentStyle={{ backgroundColor: '#FFFFFF' }}
  >
    {children || <Box flex={1} />}
  </PageContainer>
)

/** After this many ms the loader shows. */
const QUICK = 1000

/** For a wait without the host's loader: after a while it shows its own, with a bar to go back. */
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
