import { Button } from 'design-kit'
import { EmptyPage, EmptyView, LoadState } from '../../../../components'
import { Specimen } from '../Specimen'

const ignore = () => {}

export const Placeholders = () => (
  <>
    <Specimen title="EmptyPage">
      <EmptyPage containerStype={{ paddingTop: 0 }} title="No bills yet" remark="They show here once you have paid one">
        <Button size="large" title="Pay a bill" alignSelf="center" marginTop="spacingX8" onPress={ignore} />
      </EmptyPage>
    </Specimen>
    {[LoadState.NoData, LoadState.LoadFailed, LoadState.NoNetwork].map(status => (
      <Specimen key={status} title={`EmptyView: ${LoadState[status]}`}>
        <EmptyView status={status} onPress={ignore} />
      </Specimen>
    ))}
  </>
)
