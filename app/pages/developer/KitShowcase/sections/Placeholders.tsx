import { EmptyPage, EmptyView, LoadFailed, LoadState } from 'app/components'
import { Box, Button, theme } from 'design-kit'
import { Specimen } from '../Specimen'

const ignore = () => {}
const lightPage = { paddingBottom: 24, backgroundColor: theme.lightTheme.colors.colorBackgroundWhite }

export const Placeholders = () => (
  <>
    <Specimen title="EmptyPage">
      <EmptyPage containerStype={{ paddingTop: 0 }} title="No bills yet" remark="They show here once you have paid one">
        <Button size="large" title="Pay a bill" style={{ alignSelf: 'center', marginTop: 16 }} onPress={ignore} />
      </EmptyPage>
    </Specimen>
    <Specimen title="LoadFailed">
      <LoadFailed style={{ marginTop: 0 }} onRetry={ignore} />
    </Specimen>
    {[LoadState.NoData, LoadState.NoNetwork].map(status => (
      <Specimen key={status} title={`EmptyView, for light pages: ${LoadState[status]}`}>
        <Box style={lightPage}>
          <EmptyView status={status} onPress={ignore} />
        </Box>
      </Specimen>
    ))}
  </>
)
