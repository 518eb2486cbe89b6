/*
 * Shows the store's details and, on top of them, up to two prompts in turn. The guide comes first,
 * for an agent who has not seen it. Once it is known to be over, the map update dialog may follow
 * on an app version without the map. Both wait until the store has loaded, because they are
 * rendered inside the `data` branch.
 */
import type { Navigation } from 'app/bridge'
import { Card, LoadFailed } from 'app/components'
import { useVersion } from 'app/components/brand'
import { readText, writeText } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { useState } from 'react'
import { AgentPage } from '../components/AgentPage'
import { PartnerLevelBadge } from '../components/PartnerLevelBadge'
import { Row } from '../components/parts'
import { STORAGE_KEYS } from '../constants'
import { IssueCardStore } from '../model'
import { issueCard } from '../service'
import { FIRST_WITH_MAP } from './model'
import { MapUpdateDialog, StoreNewUserGuideView } from './prompts'
import { StoreInfoListView } from './StoreInfoListView'

export default function IssueCardStoreHome({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { level?: number } }
}) {
  // The reply is spread over a new `IssueCardStore`, so fields it leaves out keep the defaults of
  // the class.
  const store = useLoad(async () => ({ ...new IssueCardStore(), ...(await issueCard.queryShopInfo()).data }), {
    keepsFresh: true,
  })
  // Due only while nothing is stored under the key. Until the read ends `data` is undefined, which
  // shows neither the guide nor the dialog.
  const isGuideDue = useLoad(async () => (await readText(STORAGE_KEYS.storeGuideSeen)) === null)
  // Kept in memory only, so the dialog can come back when the page is opened again.
  const [hasHeardOfUpdate, setHasHeardOfUpdate] = useState(false)
  const versionCode = useVersion()
  const { data } = store

  // The state changes first, so the guide closes without waiting for storage.
  function endGuide() {
    isGuideDue.setData(false)
    void writeText(STORAGE_KEYS.storeGuideSeen, 'true')
  }

  const endUpdate = () => setHasHeardOfUpdate(true)
  // Version 0 is left out, so no update is suggested on it. 51199 lacks the map, 51200 has it.
  const lacksMap = versionCode > 0 && versionCode < FIRST_WITH_MAP

  return (
    <AgentPage
      title="Store Information"
      loading={store.isLoading}
      navRight={<PartnerLevelBadge level={route.params?.level} pageName="IssueCardStoreHome" />}
    >
      {store.hasFailed && <LoadFailed onRetry={store.reload} />}
      {data && (
        <>
          <StoreInfoListView data={data} navigation={navigation} versionCode={versionCode} />
          <Card gap="spacingX6">
            <Row label="Shop Name">{data.shopName || '--'}</Row>
            <Row label="Owner">{data.ownerName || '--'}</Row>
          </Card>
          {isGuideDue.data && (
            <StoreNewUserGuideView
              data={data}
              navigation={navigation}
              versionCode={versionCode}
              onClick={endGuide}
              onSkip={endGuide}
            />
          )}
          <MapUpdateDialog
            visible={lacksMap && isGuideDue.data === false && !hasHeardOfUpdate}
            onClose={endUpdate}
            onConfirm={endUpdate}
          />
        </>
      )}
    </AgentPage>
  )
}
