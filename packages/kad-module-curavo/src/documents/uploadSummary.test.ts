/*
 * Checks the summary of a batch with one stored and two failed files. The nameless file is third
 * in the batch but second among the failures, hence Document #2.
 */
import { processUploadedDocuments } from './uploadSummary';

test('a file without a name is numbered among the failed ones', () => {
  const records = [
    { file: { uri: 'a', name: 'front.jpg' }, result: { id: '1' } },
    { file: { uri: 'b', name: ' back.jpg ' }, result: {} },
    { file: { uri: 'c', name: null } },
  ];
  expect(processUploadedDocuments(records, 3)).toEqual({
    documentIds: ['1'],
    failedDocumentNames: ['back.jpg', 'Document #2'],
    requestedCount: 3,
  });
});
