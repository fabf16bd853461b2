import { expect, test } from 'vitest';
import { termsPage } from './termsPage';

test.each([
  ['<html><head><title>$&</title></head>Terms</html>', /^<html><head><style>[^$]*<\/style><title>\$&<\/title><\/head>Terms<\/html>$/],
  ['<head lang="en"></head>Terms', /^<head><style>[^]*<\/style><\/head><head lang="en"><\/head>Terms$/],
  ['', /^<head><style>[^]*<\/style><\/head>$/],
])('%s gets letters that can be read', (html, page) => expect(termsPage(html)).toMatch(page));
