/*
 * Checks the provider from the server's reply to the store, with a page in a real navigator and a
 * simulated back end. The input shows the merged data and sends its changes back through the
 * context, so the test covers loading as well as the batching of edits.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, screen } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { ok_str } from 'app/utils'
import { Input } from 'design-kit'
import { beforeEach, expect, test } from 'vitest'
import { ok, post } from '../../../../../../simulator/backend/reply'
import { renderInKit, server } from '../../../../../../simulator/testing'
import { resetBusinessLoanRoute } from '../../../route/testing'
import { OptimizedEnhancedRouteNodeProvider, useOptimizedRouteNode } from './provider'
import { useBusinessLoanStore } from './store'

// The node store lives at module level, so data left by one test would otherwise show up in the
// next.
beforeEach(resetBusinessLoanRoute)

const Stack = createNativeStackNavigator()
const NODE = { applyId: 'A', nodeId: 'microMerchantInfo' }

function Address() {
  const { mergedPageData, updatePageData } = useOptimizedRouteNode()
  const change = (addressDetail: string) => void updatePageData({ addressDetail })
  return <Input placeholder="Address" value={ok_str(mergedPageData, 'addressDetail')} onChange={change} />
}

const Page = ({ navigation }: { navigation: Navigation }) => (
  <OptimizedEnhancedRouteNodeProvider navigation={navigation} route={{ params: NODE }}>
    <Address />
  </OptimizedEnhancedRouteNodeProvider>
)

test('a page shows the data of its node, and a burst of typing reaches the store once', async () => {
  server.use(
    post('/api/sme-bff-product/merchant/loan/node/queryNodeInfo', () =>
      ok({ title: 'Shop', addressDetail: 'Shop 22' }),
    ),
  )
  renderInKit(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Waiting for the loaded text first keeps the initial load out of the recorded edits.
  const field = await screen.findByDisplayValue('Shop 22')
  const edits: unknown[] = []
  const stop = useBusinessLoanStore.subscribe(
    ({ userEditData }) => userEditData,
    data => edits.push(data),
  )
  // The three changes follow without a pause, so they fall into one batch and only the last value,
  // "123", is written.
  for (const value of ['1', '12', '123']) fireEvent.change(field, { target: { value } })
  // The batch is written after a delay, so the list is still empty at first and has to be polled.
  await expect.poll(() => edits).toEqual([{ addressDetail: '123' }])
  stop()
})
