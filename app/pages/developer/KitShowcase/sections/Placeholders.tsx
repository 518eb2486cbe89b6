import { Card, EmptyPage, EmptyView, LoadFailed, LoadState, WhenRead } from 'app/components'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Button, Text, theme } from 'design-kit'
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
    <Specimen title="WhenRead: under way, failed, read">
      {[{ isLoading: true }, { hasFailed: true }, { data: 0 }].map((state, index) => (
        <Card key={index}>
          <WhenRead load={{ isLoading: false, hasFailed: false, reload: ignore, ...state }}>
            {(fee: number) => <Text color="colorTextMain">Fee: {getAmountWithCurrency(fee)}</Text>}
          </WhenRead>
        </Card>
      ))}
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
