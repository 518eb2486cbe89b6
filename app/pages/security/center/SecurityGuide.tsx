/*
 * Shows all security guides on a page of their own, read in one request for up to 100 and read
 * again when the member returns.
 */
import RNBridge from 'app/bridge'
import { Card, WhenRead } from 'app/components'
import { useLastData, useLoad } from 'app/request'
import { useTheme } from 'design-kit'
import { useEffect } from 'react'
import { SecurityPage } from '../components/SecurityPage'
import type { SecurityGuideBean } from '../model'
import { querySecurityGuides } from '../service'
import { GuideList } from './components/GuideBox'

export default function SecurityGuide() {
  const isDark = useTheme().theme === 'dark'
  // A reply without data yields the previous list, at first the empty one, so the length test
  // below always has an array.
  const dataOrLast = useLastData<SecurityGuideBean[]>([])
  const guides = useLoad(() => querySecurityGuides({ pageNum: 1, pageSize: 100 }).then(dataOrLast), {
    keepsFresh: true,
  })

  useEffect(() => RNBridge.setIOSStatusBarStyle(false, isDark), [isDark])

  return (
    <SecurityPage title="Security Guide">
      <WhenRead load={guides}>
        {list =>
          list.length > 0 && (
            <Card paddingVertical="spacingX2">
              <GuideList guides={list} />
            </Card>
          )
        }
      </WhenRead>
    </SecurityPage>
  )
}
