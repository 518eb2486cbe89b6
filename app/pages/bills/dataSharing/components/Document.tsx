/*
 * Loads the pictures for the given type and shows them in StackedPicturesPage, which gets all
 * other props; a failed load adds a retry view.
 */
import RNBridge from 'app/bridge'
import { LoadFailed, StackedPicturesPage, type StackedPicturesPageProps } from 'app/components'
import { useLoad } from 'app/request'
import { useEffect } from 'react'
import { queryBucketDataRules } from '../service'

/** The terms or the rules, as pictures. */
export function Document({ type, ...page }: StackedPicturesPageProps & { type: 'condition' | 'rule' }) {
  const pictures = useLoad(() => queryBucketDataRules({ type }))
  // Logs one view per mount, under the same screen name for both types.
  useEffect(() => {
    RNBridge.logEvent('BucketData', { evetType: 'View_Event', screen_name: 'BucketDataRulePage' })
  }, [])
  return (
    <StackedPicturesPage {...page} list={pictures.data?.data} loading={pictures.isLoading}>
      {pictures.hasFailed && <LoadFailed onRetry={pictures.reload} />}
    </StackedPicturesPage>
  )
}
