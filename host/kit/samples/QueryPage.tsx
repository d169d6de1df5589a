/*
 * Shows two kinds of query against simulated requests: a single one that fails at first and a
 * paged list. Both use the same client and wait briefly before they answer, so that the loading
 * state can be seen.
 */
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { Button, StyleSheet, Text, View } from 'react-native';
import { QueryPage } from '@/shared/queries/QueryPage';
import { createQueryClient } from '@/shared/queries/queryClient';
import { usePages } from '@/shared/queries/usePages';
import { Sample } from '../Sample';

/**
 * Lives outside the components, so answers stay cached when the samples are mounted again.
 */
const client = createQueryClient();
const pause = () => new Promise((resolve) => setTimeout(resolve, 800));

/**
 * Counted for the whole module, so remounting doesn't bring the refusal back.
 */
let timesAsked = 0;

/** Refuses the first time. */
async function fetchPlan() {
  await pause();
  timesAsked += 1;
  // Rejects with a plain object that carries only a response status, not with an `Error`. The next
  // call counts to 2, so the first answer reads "asked for 2 times".
  if (timesAsked === 1) throw { response: { status: 403 } };
  return `Travel insurance, asked for ${timesAsked} times`;
}

function Plan() {
  const plan = useQuery({ queryKey: ['plan'], queryFn: fetchPlan });
  return (
    <View style={styles.place}>
      <QueryPage queries={[plan]}>
        {(name) => (
          <>
            <Text>{name}</Text>
            <Button title="Ask again" onPress={() => plan.refetch()} />
          </>
        )}
      </QueryPage>
    </View>
  );
}

function Hotels() {
  const hotels = usePages({
    queryKey: ['hotels'],
    start: 1,
    // Pages 1 and 2 hold two names each, such as "Ubud 1" and "Kuta 1"; from page 3 on the list is
    // empty.
    fetchPage: async (page) => {
      await pause();
      return { names: page > 2 ? [] : ['Ubud', 'Kuta'].map((place) => `${place} ${page}`) };
    },
    getItems: ({ names }) => names,
    // With one page loaded this gives 2, with two it gives 3. It never signals an end itself, so
    // the empty page is the only sign that the list is finished.
    getNext: (_latest, pages) => pages.length + 1,
  });
  return (
    <>
      <Text>{hotels.isLoading ? 'Loading' : hotels.items.join(', ')}</Text>
      {hotels.hasMore && <Button title="More" onPress={hotels.loadMore} />}
      <Button title="From the start" onPress={hotels.refresh} />
    </>
  );
}

export default function QueryPageSamples() {
  return (
    <QueryClientProvider client={client}>
      <Sample label="refused at first, then answered">
        <Plan />
      </Sample>
      <Sample label="a list of two pages">
        <Hotels />
      </Sample>
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({ place: { height: 340 } });
