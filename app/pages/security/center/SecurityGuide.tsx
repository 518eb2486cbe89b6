import RNBridge, { type Navigation, useOnReturn } from 'app/bridge'
import { Card, LoadFailed } from 'app/components'
import { dataOr, useLoad } from 'app/request'
import { useTheme } from 'design-kit'
import { useEffect } from 'react'
import { SecurityPage } from '../components/SecurityPage'
import { querySecurityGuides } from '../service'
import { GuideList } from './components/GuideBox'

export default function SecurityGuide({ navigation }: { navigation: Navigation }) {
  const isDark = useTheme().theme === 'dark'
  const guides = useLoad(() => querySecurityGuides({ pageNum: 1, pageSize: 100 }).then(dataOr([])))

  useEffect(() => RNBridge.setIOSStatusBarStyle(false, isDark), [isDark])
  useOnReturn(navigation, guides.reload)

  return (
    <SecurityPage title="Security Guide" loading={guides.isLoading}>
      {!!guides.data?.length && (
        <Card paddingVertical="spacingX2">
          <GuideList guides={guides.data} />
        </Card>
      )}
      {guides.hasFailed && <LoadFailed onRetry={guides.reload} />}
    </SecurityPage>
  )
}
